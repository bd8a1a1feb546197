/*
 * Checks how songs are ranked and counted on Tunix, worldwide and in one country. The rivals come
 * from the chart world set up before each test, the player's songs from the career that each test
 * opens. Rows are compared as text made of rank, title and weekly streams.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import { emptyChartWorld, replaceChartWorld } from '../../core/chart-world';
import type { ChartSong } from '../../core/record/chart';
import { noStreams } from '../../core/record/streams';
import { tunixChart, tunixStreams, tunixWeekly } from './tunix-charts';

const rival = (title: string, weeklyStreams: number, fields: Partial<ChartSong> = {}): ChartSong => ({
  id: `npc ${title}`,
  title,
  artist: 'Zed',
  cover: null,
  weeklyStreams,
  streams: weeklyStreams * 9,
  chartScore: weeklyStreams,
  rank: null,
  lastRank: null,
  peakRank: 1,
  weeksOnChart: 3,
  ...fields,
});

/** Half of this song's listeners are on Tunix. */
const onTunix = { streams: 100, platStreams: { ...noStreams(), spotify: 50, apple: 50 } };

// The rival marked as the player's must not appear, because the player's rows come from the
// career. The one without streams drops out too.
beforeEach(() =>
  replaceChartWorld({
    ...emptyChartWorld(),
    songs: [rival('Hit', 10_000), rival('Mine, again', 9_000, { isPlayer: true }), rival('Quiet', 0)],
  }),
);

const rows = (country?: string) =>
  tunixChart(country).map(({ rank, title, weeklyStreams }) => `${rank} ${title} ${weeklyStreams}`);

it('ranks the world by what is played on Tunix', () => {
  const songs = [
    song({ title: 'Loved there', weeklyStreams: 5_000, ...onTunix }),
    song({ title: 'Not counted yet', weeklyStreams: 1_000 }),
    song({ title: 'Taken down', weeklyStreams: 90_000, status: 'delisted' }),
  ];
  useCareer(career({ songs }));
  // Half of 5,000, then a fifth of 10,000 and of 1,000, since nobody has counted those two by
  // service.
  expect(rows()).toEqual(['1 Loved there 2500', '2 Hit 2000', '3 Not counted yet 200']);
});

it('gives each song of a country chart its own part on Tunix', () => {
  const hit = { weeklyStreams: 40_000_000, regionalWeekly: { NG: 4_000_000 } };
  useCareer(career({ songs: [song({ title: 'Loved there', ...hit, ...onTunix })] }));
  // Half of the 4,000,000 streams in the country, not of the 40,000,000 worldwide.
  expect(rows('NG')[0]).toBe('1 Loved there 2000000');
  expect(tunixChart('NG')).toHaveLength(50);
});

// In the last case 90 counted streams exceed the total of 10. The share stops at 1, so the weekly
// figure stays 9.
it.each([
  ['nobody has counted', { streams: 1_000, weeklyStreams: 100 }, 200, 20],
  ['without any streams', { streams: 0, weeklyStreams: 100 }, 0, 20],
  [
    'never played there',
    { streams: 1_000, platStreams: { ...noStreams(), spotify: 9 }, weeklyStreams: 9 },
    0,
    0,
  ],
  [
    'played there above all',
    { streams: 10, platStreams: { ...noStreams(), apple: 90 }, weeklyStreams: 9 },
    90,
    9,
  ],
])('a song %s has its part on Tunix', (_, figures, streams, weekly) => {
  expect([tunixStreams(figures), tunixWeekly(figures)]).toEqual([streams, weekly]);
});
