import { readdirSync, readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { expect, test } from 'vitest';
import { interfaceTexts, textsIn } from './interface-texts.mjs';

const FOLDER = resolve(import.meta.dirname, '../src/i18n/texts');
const english = [...interfaceTexts().keys()];
const gapsIn = (text) => (text.match(/\{\d+\}/g) ?? []).sort().join();

test.each(readdirSync(FOLDER))('%s keeps the gaps of every text', (file) => {
  const texts = JSON.parse(readFileSync(resolve(FOLDER, file), 'utf8'));
  expect(english.filter((text) => texts[text] && gapsIn(texts[text]) !== gapsIn(text))).toEqual([]);
});

test('texts are found as they will stand on the screen', () => {
  const screen = `
    const weeks = 3;
    export const Screen = ({ name, isOwn }) => (
      <Card class="Big card" title="Your songs" onTap={() => showToast('Saved', \`\${name} has \${weeks} week\${weeks === 1 ? '' : 's'} left.\`)}>
        {weeks} tracks &amp; more
        <b>{isOwn ? 'Yours' : 'Theirs'}</b>
        {sentence\`By \${name}\`}
      </Card>
    );`;
  expect([...textsIn('screen.tsx', screen)].sort()).toEqual([
    'By {1}',
    'Saved',
    'Theirs',
    'Your songs',
    'Yours',
    // The gap before it may hold an element, and then the rest is a text of its own.
    'tracks & more',
    '{1} has {2} week left.',
    '{1} has {2} weeks left.',
    '{1} tracks & more',
  ]);
});
