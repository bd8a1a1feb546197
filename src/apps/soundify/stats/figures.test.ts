/*
 * Checks the figures of the stats page against small careers whose sums can be done by hand.
 */
import { expect, it } from 'vitest';
import { career, song, useCareer } from '../../../../testing/careers';
import { gameDay } from '../../../core/calendar';
import { noStreams } from '../../../core/record/streams';
import { getPlayerDominantGenre, listenersByWeek, soundifyStats } from './figures';

// The first song has no count, so 40% of its 1,000 streams are assumed; the second brings its
// counted 7. The removed and the delisted song add nothing.
it("counts Soundify's share, without songs that the player took off it", () => {
  const plays = { streams: 1_000, weeklyStreams: 99, earnings: 55 };
  const songs = [
    song(plays),
    song({ ...plays, platStreams: { ...noStreams(), spotify: 7, apple: 3 } }),
    song(plays),
    song({ ...plays, status: 'delisted' }),
  ];
  useCareer(career({ fans: 1_000, songs, soundifyRemovedSongs: [String(songs[2]!.id)] }));
  expect(soundifyStats()).toEqual({
    listeners: 0,
    streams: 400 + 7,
    monthlyStreams: 4 * 2 * 39,
    revenue: 0,
    subscribers: 1_000,
    newSubscribers: 50,
  });
});

it('adds up the weeks of this year that are over', () => {
  // Week 51 is the third of its month, so two weeks are over: 20 + 3. In week 49 none are, and
  // slice(-0) would return the whole history without the guard. In February four weeks are asked
  // for and all three entries count.
  const financialHistory = [1_000, 20, 3];
  const stats = (week: number, month: number) => {
    useCareer(career({ week, date: gameDay(2025, month, 1), financialHistory }));
    return soundifyStats();
  };
  expect(stats(51, 0)).toMatchObject({ revenue: 23 });
  expect(stats(49, 0)).toMatchObject({ revenue: 0 });
  expect(stats(53, 1)).toMatchObject({ revenue: 1_023 });
});

it('tells older careers what their reports remember', () => {
  const report = (week: number) => ({ week, listeners: 10 * week }) as never;
  // Week 4 is in both lists, and the counted 41 must replace the reported 40.
  const older = [report(3), report(4)];
  useCareer(career({ weeklyReportHistory: older, soundifyWeeks: [{ week: 4, listeners: 41, streams: 3 }] }));
  expect(listenersByWeek()).toMatchObject([
    { week: 3, listeners: 30 },
    { week: 4, listeners: 41 },
  ]);
});

// A tie goes to the genre met first, and no songs to the career's own genre.
it.each([
  [['Pop', 'Rap', 'Rap', 'Pop'], 'Pop'],
  [['Pop', 'Rap', 'Rap'], 'Rap'],
  [[], 'Soul'],
])('%j make a career of %s', (genres, dominant) => {
  useCareer(career({ genre: 'Soul', songs: genres.map((genre) => song({ genre })) }));
  expect(getPlayerDominantGenre()).toBe(dominant);
});
