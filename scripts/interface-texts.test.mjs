/*
 * Checks the collector of interface texts in two ways. First the real game is searched once, while
 * this module loads, and each translation file is compared with the texts found. Then small pieces
 * of source code are handed straight to `textsIn`, whose result must match a sorted list. The
 * samples are only parsed and never run, so names in them need no definition.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { expect, test } from 'vitest';
import { interfaceTexts, textsIn } from './interface-texts.mjs';

const FOLDER = resolve(import.meta.dirname, '../src/i18n/texts');
const english = [...interfaceTexts().keys()];
/**
 * Sorted, so a translation may move its gaps: "{2} by {1}" and "{1} by {2}" both give "{1},{2}". A
 * gap that is lost or doubled changes the result.
 */
const gapsIn = (text) => (text.match(/\{\d+\}/g) ?? []).sort().join();

test.each(readdirSync(FOLDER))('%s keeps the gaps of every text', (file) => {
  const texts = JSON.parse(readFileSync(resolve(FOLDER, file), 'utf8'));
  // A text without a translation passes. The filter keeps the English texts themselves, so a
  // failure names them.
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
        {drawn\`w/ \${name}\`}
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
    'w/ {1}',
    '{1} has {2} week left.',
    '{1} has {2} weeks left.',
    '{1} tracks & more',
  ]);
});

test('a text may begin with a small letter, unless it is meant for the code', () => {
  // 'on its way' is compared with `state`, which rules it out everywhere in the sample, even as a
  // result. 'streams' counts only because it belongs to `line`.
  const rules = `
    type State = 'on its way' | 'here';
    const onReleased = steps('a work is released');
    const REASONS = ['they want more money'];
    const look = { class: 'flex gap-2', filter: 'saturate(2) contrast(1)', file: 'club big.jpg' };
    const figure = { label: 'Weekly', line: 'streams', key: \`row \${id}\` };
    const note = (state: State) => state === 'on its way' ? \`after \${cut}% label cut\` : 'on its way';
    showToast('Sending...');
    const mood = inSense('Cold', 'to a person');`;
  expect([...textsIn('rules.ts', rules)].sort()).toEqual([
    'Cold',
    'Cold (to a person)',
    'Sending...',
    'Weekly',
    'after {1}% label cut',
    'streams',
    'they want more money',
  ]);
});

test('each line of a mail is a text, and so is what the game posts for the player, but not what others post', () => {
  // The doubled backslashes leave `\n` for the parser to read. The line {label} becomes {1}, which
  // holds no words, and is dropped.
  const rules = `
    const LETTER = 'Dear {artist},\\n\\nYour album is late.\\n\\nLegal Affairs\\n{label}';
    sendMail('info', { sender, subject: 'Last call', body: \`You owe us \${money}.\\n\\nHurry up.\` });
    addPostToFeed(state.name, \`\${title} is out now.\`);
    addPostToFeed('Music News', 'A new song is out.');`;
  expect([...textsIn('rules.ts', rules)].sort()).toEqual([
    'Dear {1},',
    'Hurry up.',
    'Last call',
    'Legal Affairs',
    'You owe us {1}.',
    'Your album is late.',
    '{1} is out now.',
  ]);
});

test('a text with an end that is only sometimes there is found with and without it', () => {
  const screen = `
    export const Cost = () => (
      <p>
        {fee} a night{isOnTour && \` + \${way} for the way\`}
        {isLate && 'It is late by now.'}
      </p>
    );`;
  // The end is also a template of its own, so "+ {1} for the way" is found besides these.
  expect([...textsIn('cost.tsx', screen)]).toEqual(
    expect.arrayContaining(['{1} a night', '{1} a night + {2} for the way', 'It is late by now.']),
  );
});
