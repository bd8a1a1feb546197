/*
 * Checks which names the name book corrects and which it leaves alone, then runs the correction
 * over a whole world. Undefined as a result means that the name stays.
 */
import { expect, it, test } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import { CHART_DATA } from '../../core/chart-world';
import { state } from '../../core/state';
import { rebuildWorldFromPacks, resetChartWorld } from '../charts/build-world';
import { correctNames, nameBook } from './official-names';

// The limit grows with the length. "lacmontclare" has 12 letters, and 0.16 of that is rounded down
// to 1, so only one letter may differ. "laceymontclair" has 14 and is ruled out by its length
// alone.
test.each([
  ['a name of the standard universe', 'Scarlet Ardane', undefined, 'Scarlett Ardane'],
  ['one whom the player renamed', 'My Favourite', 'Scarlet Ardane', 'Scarlett Ardane'],
  ['a known misspelling', 'Jhonny Ceniza', undefined, 'Johnny Ceniza'],
  ['one letter in twelve', 'Lacy Montclair', undefined, 'Lacey Montclair'],
  ['two letters in twelve', 'Lac Montclare', undefined, undefined],
  ['other capitals and accents only', 'lacéy MONTCLAIR', undefined, undefined],
  ['no Latin letter at all', '花音', undefined, undefined],
])('%s: %s', (_what, name, _orig, right) => {
  // The current name is looked up first, then the original one, which is how a renamed artist is
  // still recognised.
  expect(nameBook()({ name, _orig })).toBe(right);
});

it('a second run finds nothing to correct, and every correction is remembered', () => {
  recordPage();
  useCareer(career());
  resetChartWorld();
  rebuildWorldFromPacks();
  CHART_DATA.songs[0]!.artist = 'Elliot Marchetti';
  const corrected = correctNames();
  // Only the artists themselves are corrected. A song keeps the spelling it had.
  expect(CHART_DATA.songs[0]!.artist).toBe('Elliot Marchetti');
  expect(corrected).toBeGreaterThan(50);
  expect(Object.keys(state.npcEdits!)).toHaveLength(corrected);
  expect(correctNames()).toBe(0);
  // The corrected name has to come back from the recorded edits, since the packs are read anew.
  rebuildWorldFromPacks();
  expect(CHART_DATA.artists.map(({ name }) => name)).toContain('Elliott Marchetti');
});
