/*
 * Fills one gap, `artist`, in short templates and compares the whole sentence, so the article, the
 * verb form and the closing dot are checked together.
 */
import { expect, it } from 'vitest';
import { worded } from './worded';

// "18" takes "an" but "180" takes "a", because the article rule wants no further digit after 11 or
// 18. A gap without a word keeps its braces.
it.each([
  ['a {artist} fan', 'Odette Farowe', 'an Odette Farowe fan'],
  ['a {artist} fan', 'Deacon Knox', 'a Deacon Knox fan'],
  ['a "{artist}" voice', 'Empty Pier', 'an "Empty Pier" voice'],
  ['a {artist} kind of day', 'One Stop Early', 'a One Stop Early kind of day'],
  ['A {artist} song', 'R&B', 'An R&B song'],
  ['a {artist} song', 'UK Rap', 'a UK Rap song'],
  ['a {artist}-week run', '18', 'an 18-week run'],
  ['a {artist}-week run', '180', 'a 180-week run'],
  ['{artist} [opens|open] a door', 'The Copper Wolves', 'The Copper Wolves open a door'],
  ['{artist} [opens|open] a door', 'The Boss', 'The Boss opens a door'],
  ['{artist} [opens|open] a door', 'The Genius', 'The Genius opens a door'],
  ['{artist} [is|are] second', 'Ida & the Tides', 'Ida & the Tides are second'],
  ['A week off in {artist}.', 'Washington D.C.', 'A week off in Washington D.C.'],
  ['such a {nobody}', 'Ada', 'such a {nobody}'],
])('"%s" with %s is "%s"', (text, artist, said) => {
  expect(worded(text, { artist })).toBe(said);
});
