/*
 * Pins down the limits of the career report and the order of the history. The first three tests
 * read a snapshot of a career made for the purpose, the others go through historyOf. Each calls
 * useCareer first, because both read the shared state.
 */
import { expect, test } from 'vitest';
import { career, project, song, useCareer } from '../../../../testing/careers';
import { state } from '../../../core/state';
import { historyOf } from './history';
import { careerSnapshot, milestonesOf } from './snapshot';

test('an empty career is rated, too', () => {
  useCareer(career({ week: 10 }));
  const shot = careerSnapshot();
  // Ten weeks count as a full year here, and without any songs the rates are 0 rather than no
  // number.
  expect(shot).toMatchObject({ years: 1, quality: 0, hitRate: 0, flopRate: 0, labelName: 'Independent' });
  expect([shot.rating.name, shot.biggestHit]).toEqual(['F', undefined]);
  expect(milestonesOf(shot)).toEqual([['seedling', 'Career Just Getting Started']]);
});

test('the score must be higher than the mark', () => {
  // With nothing but buzz in play, 25,000 lands right on the mark, which is still an S. One more
  // point makes the difference.
  useCareer(career({ buzz: 25_000 }));
  expect(careerSnapshot().rating.name).toBe('S');
  state.buzz += 1;
  expect(careerSnapshot().rating.name).toBe('GOAT');
});

test('a hit needs a million streams or the tag, and of equal songs the later one counts', () => {
  const songs = [
    song({ title: 'A', streams: 5 }),
    song({ title: 'B', streams: 5, releaseEvent: 'mega_hit' }),
    song({ title: 'C', streams: 2_000_000, chartRun: [{ week: 2, rank: 7 }] }),
    song({ title: 'D', streams: 2_000_000, releaseEvent: 'hit' }),
  ];
  useCareer(career({ week: 130, songs }));
  const shot = careerSnapshot();
  // Two hits among four songs give a rate of 50, and 130 weeks are two and a half years.
  expect(shot).toMatchObject({ years: 2.5, hits: 2, topTens: 1, hitRate: 50 });
  // C and D have the same streams, and so have A and B. In both pairs the later song is named.
  expect([shot.biggestHit?.title, shot.biggestFlop?.title]).toEqual(['D', 'B']);
});

test('the history lists everything once', () => {
  // Belongs to the album below, so it must not turn up as a single.
  const onAlbum = song({ title: 'Track', releaseYear: 2024 });
  const single = song({ title: 'Single', releaseYear: 2024, streams: 1_500 });
  const later = song({ title: 'Later', releaseYear: 2026 });
  const album = project({ title: 'Album', status: 'released', releaseYear: 2024, songs: [onAlbum.id] });
  // The same win as the first entry of the award history, stored once more as a trophy. The awards
  // tab must list it once.
  const trophy = { id: 'x', uniqueId: 1, year: 2026, category: 'Best Song', title: '', img: null };
  const entry = { uid: 1, showId: 'x', category: 'Best Song', title: '', img: '', year: 2026 };
  useCareer(
    career({
      date: new Date(2027, 0, 1),
      songs: [single, onAlbum, later],
      projects: [album],
      myAwards: [trophy],
      awardHistory: [
        { ...entry, result: 'won' },
        { ...entry, category: 'Best Video', year: 2025, result: 'nominated' },
      ],
    }),
  );
  const titles = (tab: Parameters<typeof historyOf>[0]) => historyOf(tab).map(({ title }) => title);
  expect(titles('releases')).toEqual(['Later', 'Album', 'Single']);
  expect(titles('awards')).toEqual(['Best Song', 'Best Video']);
  expect(titles('tours')).toEqual([]);
  // The album and the single are both of 2024, and the album is taken. The win of 2026 comes
  // first, as the latest year leads.
  expect(historyOf('milestones')).toMatchObject([
    { title: 'First award win', year: 2026 },
    { title: 'First release', line: 'Album', year: 2024 },
  ]);
  // Three releases, two awards and two firsts; there was no tour.
  expect(titles('timeline')).toHaveLength(7);
});

test('of the releases of the first year, an album counts before an earlier single', () => {
  const single = song({ title: 'Single', releasedWeek: 3, releaseYear: 2024 });
  // Has the earliest year and week of all, but is delisted. If it counted as released, 2023 would
  // be the first year and the album would not be found.
  const gone = song({ title: 'Gone', releasedWeek: 1, releaseYear: 2023, status: 'delisted' });
  const album = project({ title: 'Album', status: 'released', releasedWeek: 30 });
  // The single came out in week 3 and the album in week 30 of the same year, so the week alone
  // would choose the single.
  useCareer(career({ songs: [single, gone], projects: [{ ...album, releaseYear: 2024 }] }));
  expect(historyOf('milestones')).toMatchObject([{ title: 'First release', line: 'Album' }]);
});
