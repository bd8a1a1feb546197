/*
 * Checks how figures are written in other languages, and that names keep theirs. `speak` sets the
 * texts and the language, then each test draws through `inLanguage`, `sentence`, `lineInLanguage`
 * or Preact's `h`. The language, the switch for drawing and the career outlive a test, so they are
 * reset after each one.
 */
import { h } from 'preact';
import { afterEach, expect, test } from 'vitest';
import { career, song, useCareer } from '../../testing/careers';
import { translateWhatIsDrawn } from './as-drawn';
import { asNamed, inLanguage, lineInLanguage } from './in-language';
import { sentence } from './sentence';
import { speak } from './translate';

/**
 * "Kostet $5,000." keeps the English comma on purpose: figures are rewritten after the translation
 * is found, so German still draws "$5.000".
 */
const TEXTS = {
  '{1} streams': '{1} Streams',
  'Costs $5,000.': 'Kostet $5,000.',
  '{1} has {2}.': '{1}: {2}.',
};

afterEach(() => {
  speak(null);
  translateWhatIsDrawn(false);
  useCareer(career());
});

// In German, "2.5B" gets its comma and then "Mrd." after a no-break space, while "8.7K" keeps its
// letter, because `WAYS` has no other for K. Spanish changes only letters.
test.each([
  ['de', '$392,500', '$392.500'],
  ['de', '$1,234.50', '$1.234,50'],
  ['de', '41,200,318 streams', '41.200.318 Streams'],
  ['de', '$8.7K', '$8,7K'],
  ['de', '-$1.3M', '-$1,3M'],
  ['de', '$2.5B', '$2,5\u00a0Mrd.'],
  ['de', 'Nova has $2.5B.', 'Nova: $2,5\u00a0Mrd.'],
  ['de', '$999T+', '$999\u00a0Bio.+'],
  ['de', '$203.0 M', '$203,0 M'],
  ['de', '$1.5 B ', '$1,5\u00a0Mrd. '],
  ['de', '1.2Bh', '1,2\u00a0Mrd.\u00a0h'],
  ['de', '7.9K – 140K', '7,9K – 140K'],
  ['de', '1.125 sh', '1,125 sh'],
  ['de', 'Costs $5,000.', 'Kostet $5.000.'],
  ['de', '4.5/5, 2.5%, ×1.5', '4,5/5, 2,5%, ×1,5'],
  ['es', '$392,500 · 8.7K', '$392,500 · 8.7K'],
  ['es', '$10B', '$10\u00a0mil M'],
  ['es', '$10T', '$10\u00a0B'],
  ['fr', '$1,392,500', '$1\u00a0392\u00a0500'],
  ['fr', '8.7K, 2.5B', '8,7K, 2,5\u00a0Md'],
  ['id', '8.7K, 4.2M, 2.5B, 1.0T', '8,7\u00a0rb, 4,2\u00a0jt, 2,5\u00a0M, 1,0\u00a0T'],
  ['id', '4K Ultra HD, Y2K, 3 T-shirts', '4K Ultra HD, Y2K, 3 T-shirts'],
  ['it', '1,700 · 2.5B', '1.700 · 2,5\u00a0Mld'],
  ['pt', '1,700 · 2.5B', '1.700 · 2,5B'],
])('in %s, "%s" is drawn as "%s"', (code, english, drawn) => {
  speak(TEXTS, code);
  expect(inLanguage(english)).toBe(drawn);
});

test.each(['en', 'fil', 'hi', 'ja', 'ko'])('in %s, figures are drawn as in English', (code) => {
  speak(code === 'en' ? null : TEXTS, code);
  expect(inLanguage('$392,500 · 2.5B')).toBe('$392,500 · 2.5B');
});

// A comma or point belongs to a figure only if a digit follows at once, so "1, 2, 3" are three
// figures. "1.2.3" is matched whole, but has one point too many for a decimal.
test.each(['Nov 22, 2024', '3:45', '#1', '24/7', '1.2.3', '2027', 'Take 1, 2, 3'])(
  '"%s" counts nothing, so it stays',
  (text) => {
    speak(TEXTS, 'de');
    expect(inLanguage(text)).toBe(text);
  },
);

test('names keep their figures', () => {
  const names = ['1,000 Lies', '3.5', '24K'];
  // The names have to be in the career before anything is drawn. Indonesian shows a slip at once:
  // an unprotected "24K" would become "24 rb".
  useCareer(career({ name: '1,000 Lies', songs: names.map((title) => song({ title })) }));
  speak(TEXTS, 'id');
  const shown = names.flatMap((name) => [
    inLanguage(sentence`${name} has ${'1,700 streams'}.`),
    inLanguage(sentence`“${name}” has ${'1,000'} fans`),
    inLanguage(`Play ${asNamed(name)}`).replaceAll('\u2060', ''),
  ]);
  expect(shown).toEqual(
    names.flatMap((name) => [`${name}: 1.700 Streams.`, `“${name}” has 1.000 fans`, `Play ${name}`]),
  );
  expect(inLanguage('1,000 Lies has 1,000 fans')).toBe('1,000 Lies has 1.000 fans');
  // A stored line, about a song that is gone.
  expect(inLanguage('New drop "2.5K" for 1,000 fans')).toBe('New drop "2.5K" for 1.000 fans');
});

test('figures that stand alone, in attributes and beside names are drawn like all others', () => {
  speak(TEXTS, 'de');
  translateWhatIsDrawn(true);
  const children = (type: string, props: object, ...inside: (string | number)[]) =>
    (h(type, props, ...inside).props as { children: unknown }).children;
  expect(children('b', {}, 4.2)).toBe('4,2');
  // The neighbours are joined into the first place and null fills the second, so the number of
  // children stays the same.
  expect(children('b', {}, '$', '1,700')).toEqual(['$1.700', null]);
  expect(children('b', { dir: 'auto' }, '1,000 Lies')).toBe('1,000 Lies');
  expect(h('input', { 'aria-valuetext': '$1,700' }).props).toEqual({ 'aria-valuetext': '$1.700' });
  const name = { bold: '1,000 Lies' };
  // The name is only a placeholder while the line is translated, and the same object comes back.
  // The empty text stands before it because the line begins with the name.
  expect(lineInLanguage([name, ' has ', '1,700 streams', '.'])).toEqual(['', name, ': 1.700 Streams.']);
});
