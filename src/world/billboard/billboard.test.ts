/*
 * Checks how chart entries are turned into what the billboard shows: their movement, their life on
 * the chart, the saved weeks and the player's own history. `row` makes a stored entry and `line`
 * turns it into the form that the page reads. The later tests fill a career with songs, projects
 * and chart history, then ask the page functions for results. The current week is 60 throughout,
 * and the expected week numbers are counted from it.
 */
import { beforeEach, expect, test } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import type { ChartSong } from '../../core/record/chart';
import { resetArtistPool } from '../artists/pool';
import { isFastRiser, type Line, lifeOf, lineOf, moveOf } from './line';
import { chartCareers, peakWeek } from './my-history';
import { pageOf, savedWeeks, shownChart, turnToCountry } from './shown-chart';

/**
 * Without other fields, this is an entry in its first week: at number 1, with no rank the week
 * before.
 */
const row = (fields: Partial<ChartSong> = {}): ChartSong => ({
  id: 'npc_1',
  title: 'Static',
  artist: 'Mira',
  cover: null,
  chartScore: 0,
  weeklyStreams: 5,
  streams: 9,
  rank: 1,
  lastRank: null,
  peakRank: 1,
  weeksOnChart: 1,
  ...fields,
});
const line = (fields: Partial<ChartSong>): Line => lineOf(row(fields), 0, 'hot100');

beforeEach(() => {
  resetArtistPool();
  useCareer(career({ week: 60 }));
});

// The move is last week's rank minus this week's, so climbing from 15 to 5 gives 10, which is just
// enough for a fast riser. Without a last rank, the weeks on the chart decide: 1 means new, 3
// means a return, and the peak plays no part.
test.each([
  [{ rank: 5, lastRank: 15 }, 10, true],
  [{ rank: 6, lastRank: 15 }, 9, false],
  [{ rank: 9, lastRank: 4 }, -5, false],
  [{ rank: 4, lastRank: 4 }, 0, false],
  [{ rank: 4, peakRank: 4, weeksOnChart: 1 }, 'new', false],
  [{ rank: 4, peakRank: 1, weeksOnChart: 1 }, 'new', false],
  [{ rank: 4, weeksOnChart: 3 }, 're', false],
])('%o moved by %s', (fields, move, isFast) => {
  expect(moveOf(line(fields))).toBe(move);
  expect(isFastRiser(line(fields))).toBe(isFast);
});

test('only of the player’s own releases the whole run is known', () => {
  // Ranks 7, 1, 1, 1 in weeks 50 to 53: the debut is at 7, the peak is first reached in week 51,
  // and three weeks are spent at the top.
  const run = [7, 1, 1, 1].map((rank, place) => ({ week: 50 + place, rank }));
  const hit = song({ chartRun: run });
  useCareer(career({ week: 60, songs: [hit] }));
  expect(lifeOf(line({ id: hit.id, isPlayer: true, weeksOnChart: 4 }), 'hot100')).toEqual({
    debut: { rank: 7, note: 'Week 50' },
    peakNote: 'Reached in week 51',
    weeksAtTop: 3,
    run,
  });
  // The id is the same, but without `isPlayer` the stored run must not be used.
  expect(lifeOf(line({ id: hit.id, weeksOnChart: 4 }), 'hot100')).toMatchObject({
    debut: { rank: null, note: 'Earlier week not recorded' },
    weeksAtTop: 0,
    run: [],
  });
  // In its first week the current rank is the debut, so it is known for anybody's entry.
  expect(lifeOf(line({ rank: 8 }), 'hot100').debut).toEqual({ rank: 8, note: 'Current week' });
});

test('saved weeks count back from the current one, and each shows its own chart', () => {
  // Index 0 is the oldest week and index 51 the current one.
  const hot100 = Array.from({ length: 52 }, (_, place) => [row({ title: `Printed ${place}` })]);
  useCareer(career({ week: 60, chartHistory: { hot100, top200: [], artists: [] } }));
  const weeks = savedWeeks('hot100').map(({ week }) => week);
  // 52 weeks back from 60, with both ends counted, reach week 9, since 60 - 51 = 9.
  expect([weeks[0], weeks.at(-1), weeks.length]).toEqual([60, 9, 52]);
  expect(pageOf({ chart: 'hot100' }).lines[0]!.title).toBe('Printed 51');
  expect(pageOf({ chart: 'hot100', week: 9 }).lines[0]!.title).toBe('Printed 0');
  // A chart without any stored weeks still gives a page for the current week, only with no lines.
  expect(pageOf({ chart: 'top200' })).toEqual({ week: 60, lines: [] });
});

test('a country without a chart changes nothing', () => {
  // Plain objects inherit a property of this name, so a careless lookup in a table of countries
  // would find something.
  expect(turnToCountry('constructor')).toBe(false);
  expect(shownChart.value).toEqual({ chart: 'hot100' });
  expect(turnToCountry('JP')).toBe(true);
  expect(pageOf(shownChart.value).lines).toHaveLength(50);
});

test('the history puts the highest peak first, then the longest run, and unknown peaks last', () => {
  const titled = (title: string, peakRank: number | undefined, weeksOnChart: number) =>
    song({ title, peakRank, weeksOnChart });
  // Long comes before Short because both peaked at 1, with 9 weeks against 5. Unknown has weeks
  // but no peak and goes last; Never has neither and is left out.
  const songs = [
    titled('Unknown', undefined, 3),
    titled('Fourth', 4, 20),
    titled('Short', 1, 5),
    titled('Long', 1, 9),
    titled('Never', undefined, 0),
    // Only its original was on the chart.
    song({ title: 'Remaster', bestRank: 2 }),
  ];
  // A peak of 120 counts on the album chart. The project that isn't marked as released stays out,
  // although its peak is better.
  const projects = [
    project({ status: 'released', peakRank: 120, weeksOnChart: 1 }),
    project({ peakRank: 1 }),
  ];
  // Ranks 7, 3, 5 fall in weeks 58, 59 and 60, so the peak of 3 belongs to week 59.
  const artistChartRun = [7, 3, 5].map((rank, place) => ({ week: 58 + place, rank }));
  useCareer(career({ week: 60, songs, projects, artistChartRun }));

  expect(chartCareers('hot100').map(({ title }) => title)).toEqual([
    'Long',
    'Short',
    'Remaster',
    'Fourth',
    'Unknown',
  ]);
  expect(chartCareers('top200').map(({ peak }) => peak)).toEqual([120]);
  const [own] = chartCareers('artists');
  expect(own).toMatchObject({ peak: 3, weeks: 3 });
  expect(peakWeek(own!)).toBe(59);
});
