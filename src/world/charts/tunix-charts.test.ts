import { beforeEach, expect, it } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import { emptyChartWorld, replaceChartWorld } from '../../core/chart-world';
import type { ChartSong } from '../../core/record/chart';
import { noStreams } from '../../core/record/streams';
import { tunixChart } from './tunix-charts';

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
const onTunix = { lastWeeklyPlatformStreams: { ...noStreams(), spotify: 50, apple: 50 } };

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
  expect(rows()).toEqual(['1 Loved there 2500', '2 Hit 2000', '3 Not counted yet 240']);
});

it('gives each song of a country chart its own part on Tunix', () => {
  const hit = { weeklyStreams: 40_000_000, regionalWeekly: { NG: 4_000_000 } };
  useCareer(career({ songs: [song({ title: 'Loved there', ...hit, ...onTunix })] }));
  expect(rows('NG')[0]).toBe('1 Loved there 2000000');
  expect(tunixChart('NG')).toHaveLength(50);
});
