/*
 * Pins the stars, star shares, awards and rating counts of the store to worked figures. The award
 * test sets up a career first, since awardsWon is given only the work and its kind.
 */
import { expect, test } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import type { AwardWin } from '../../core/record/stage';
import { awardsWon } from './awards-won';
import { iMusicRatingCount, starRating, starShares } from './ratings';

// Quality 100 with id 9 comes to 1.5 + 3.5 + 0.28 = 5.28 and is capped at 5. Quality 0 gets the
// stars of 50, not the lowest.
test.each([
  [50, 5, 3.3],
  [100, 9, 5],
  [1, 0, 1.2],
  [0, 5, 3.3],
])('quality %i with id %i gets %f stars', (quality, id, stars) => {
  expect(starRating({ quality, id })).toBe(stars);
  expect(starShares(quality).reduce((sum, share) => sum + share)).toBe(100);
});

test('awards show on the work they honour, also if only its title is known', () => {
  const single = song({ id: 7, title: 'Low Water' });
  const album = project({ id: 8, title: 'Low Water' });
  const win = (category: string, fields: Partial<AwardWin>) =>
    ({
      id: 'grammy',
      year: 2026,
      category,
      title: 'low water ',
      img: null,
      uniqueId: 1,
      ...fields,
    }) as AwardWin;
  // An award with workId 99 stays off the single although the title matches, while workId 7 counts
  // despite 'Old Title'. The album award has no workId and is found by title, whatever its case
  // and trailing space.
  useCareer(
    career({
      myAwards: [
        win('Record of the Year', { workId: 99 }),
        win('Record of the Year', { workId: 7, title: 'Old Title' }),
        win('Album of the Year', {}),
        win('Best New Artist', {}),
        win('Best Film', { id: 'golden_reel', workId: 7 }),
      ],
    }),
  );
  expect(awardsWon(single, 'song')).toEqual(['THE GRAMOPHONES: Record of the Year', 'AWARD: Best Film']);
  expect(awardsWon(album, 'project')).toEqual(['THE GRAMOPHONES: Album of the Year', 'AWARD: Best Film']);
});

// 900,000 streams give 20 ratings and two buyers give 6, so 26; the default song stays at the
// minimum of 5.
test('counts the ratings of a song', () => {
  expect([song(), song({ streams: 900_000, itunesBuys: 2 })].map(iMusicRatingCount)).toEqual([5, 26]);
});
