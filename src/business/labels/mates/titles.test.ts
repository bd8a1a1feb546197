/*
 * Replaces the random source with fixed draws, so that each title pattern can be compared with its
 * exact text.
 */
import { afterEach, expect, it } from 'vitest';
import { setChance } from '../../../core/chance';
import { compilationTrackTitle, generateCollabTitle, generateJointAlbumName } from './titles';

afterEach(() => setChance(Math.random));

it('titles name the label mate by the first word of their name', () => {
  const formAt = (form: number) => {
    // The first two draws pick the words and the third picks the pattern: form 2 draws 2 / 4 =
    // 0.5, which is the third of four.
    const draws = [0, 0, form / 4];
    setChance(() => draws.shift() ?? 0);
    return generateCollabTitle('The Copper Wolves');
  };
  expect([0, 1, 2, 3].map(formAt)).toEqual([
    'Golden Roads (feat. The)',
    'Golden (ft. The)',
    'Roads w/ The',
    'Golden Roads — The Edition',
  ]);
  setChance(() => 0);
  expect(generateJointAlbumName('Ada Moss', 'Bo Lind & Cy Marsh')).toBe('Ada & Bo');
  expect([compilationTrackTitle('Bo Lind'), compilationTrackTitle(undefined)]).toEqual([
    'Bo Lind - Golden',
    'Golden Roads',
  ]);
});
