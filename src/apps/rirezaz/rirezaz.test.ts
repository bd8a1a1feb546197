/*
 * Checks the figures behind the charts: the estimates for services and markets, the catalogue with
 * its search and orders, the video chart and the careers. Entries are built by `entry` where a
 * function takes them as an argument. The catalogue and the player's videos come from shared state
 * instead, so useCareer and replaceChartWorld have to run before the function under test.
 */
import { expect, test } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import { replaceChartWorld } from '../../core/chart-world';
import type { ChartArtist } from '../../core/record/chart';
import { careerBoard, careerOf } from './careers';
import { catalogue, type Entry, found } from './catalogue';
import { affinity, leaders, marketWeight, SERVICES, videoChart } from './estimates';

/**
 * By default a song by another artist at place 1, with no earlier rank or peak and a million
 * streams; a test passes only the fields it's about.
 */
const entry = (fields: Partial<Entry>): Entry => ({
  id: '1',
  name: 'B',
  artist: 'A',
  isMine: false,
  rank: 1,
  lastRank: 0,
  peak: 0,
  weeks: 1,
  figure: 1_000_000,
  fans: 0,
  ...fields,
});

// Exact numbers can be expected because the estimate follows from the artist, the name and the
// service, not from chance.
test('a song is always as popular with a service, and more so at home', () => {
  expect(affinity({ artist: 'A', name: 'B' }, 'spotify')).toBeCloseTo(0.8847, 4);
  expect(leaders([entry({})], SERVICES[0])[0]!.plays).toBe(353_893);
  const market = { nativeArtists: ['A'], weight: 0.35 };
  // At the same market weight a native artist gets 2.7 and a foreign one 1.95. Even a weight of 0
  // leaves the foreign one 0.75, so no market is without listeners.
  expect(marketWeight('A', market)).toBe(2.7);
  expect(marketWeight('C', market)).toBeCloseTo(1.95);
  expect(marketWeight('C', { ...market, weight: 0 })).toBeCloseTo(0.75);
});

test('the player stands among the artists by streams and fans, charted or not', () => {
  const rival = (name: string, totalFans: number) =>
    ({
      id: name,
      name,
      totalFans,
      tier: 'indie',
      rank: 1,
      lastRank: 2,
      peakRank: 1,
      weeksOnChart: 9,
    }) as ChartArtist;
  // The rivals are given smallest first, so the expected order can only come from ranking them.
  // The player's 500,000 fans lie between 1,000 and 9,000,000.
  replaceChartWorld({ songs: [], albums: [], artists: [rival('Small', 1_000), rival('Big', 9_000_000)] });
  useCareer(career({ fans: 500_000, songs: [song({ weeklyStreams: 70_000 })] }));
  expect(catalogue().artists.map(({ name, rank }) => [rank, name])).toEqual([
    [1, 'Big'],
    [2, 'Vera Lune'],
    [3, 'Small'],
  ]);
  // The player isn't in the chart world, so there's no chart history to show; the figure is the
  // weekly streams of their one song.
  expect(catalogue().artists[1]).toMatchObject({
    isMine: true,
    lastRank: 0,
    peak: 0,
    weeks: 0,
    figure: 70_000,
  });

  // With nothing released the player drops out of the list, and the two rivals remain.
  useCareer(career({ songs: [song({ status: 'unreleased' })] }));
  expect(catalogue().artists).toHaveLength(2);
});

test('each order begins with the smallest figure; who never peaked comes last', () => {
  // Rank, figure and peak each put these three in a different order, so a sort by the wrong field
  // can't pass.
  const entries = [
    entry({ name: 'One', rank: 1, figure: 9, peak: 0 }),
    entry({ name: 'Two', rank: 2, figure: 4, peak: 2 }),
    entry({ name: 'Three', rank: 3, figure: 6, peak: 1, artist: '宇多川' }),
  ];
  const names = (order: Partial<Parameters<typeof found>[1]>) =>
    found(entries, { query: '', sort: 'rank', descending: false, ...order }).map(({ name }) => name);
  // A query of spaces counts as no query and finds all three.
  expect(names({ query: '  ' })).toEqual(['One', 'Two', 'Three']);
  expect(names({ sort: 'streams' })).toEqual(['Two', 'Three', 'One']);
  expect(names({ sort: 'streams', descending: true })).toEqual(['One', 'Three', 'Two']);
  // Sorted as a plain number, the peak of 0 would put One first; it has to come after the peaks 1
  // and 2.
  expect(names({ sort: 'peak' })).toEqual(['Three', 'Two', 'One']);
  // The text is found in the artist, not in the name, and a part of it is enough.
  expect(names({ query: '宇多' })).toEqual(['Three']);
});

test('the latest videos are the player’s own, even those nobody has seen', () => {
  const videos = [
    {
      id: 1,
      title: 'Mine',
      views: 0,
      likes: 0,
      comments: [],
      releasedWeek: 1,
      duration: '3:42',
      monetized: false,
      revenue: 0,
    },
  ];
  useCareer(career({ videos }));
  const titles = (order: 'trending' | 'latest') => videoChart([entry({})], order).map(({ title }) => title);
  // The song B is far above a video with 0 views when trending, yet the latest order puts the
  // player's video first.
  expect(titles('trending')).toEqual(['B', 'Mine']);
  expect(titles('latest')).toEqual(['Mine', 'B']);
});

test('a career is told without what never happened, and compared with the best first', () => {
  const names = careerOf('abc').map(([name]) => name);
  expect(names).toContain('At No. 1');
  expect(names).not.toContain('To the first million fans');
  expect(names).not.toContain('Fastest to 100M streams');

  // Fewer weeks are better here, so the best come first when the scores rise.
  const weeks = careerBoard('weeksTo1MFans').map(({ score }) => score);
  expect(weeks).toEqual(weeks.toSorted((one, other) => one - other));
  expect(careerBoard('netWorth')[0]!.label).toMatch(/^\$\d+\.\dB$/);
});
