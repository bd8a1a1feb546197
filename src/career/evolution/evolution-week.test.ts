/*
 * Tests the weekly step of Career Evolution through its effect on songs, cash, buzz, trends and
 * regions. Each test builds a career in week 40 with begin, then moves on with weekOn, which
 * raises the week before processing it. Chance is fixed, so the expected figures are exact.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import type { Career } from '../../core/record/career';
import { state } from '../../core/state';
import type { WeeklyEventLog } from '../../sim/week/week';
import { cvtProcessCareerEvolutionWeek } from './evolution-week';
import { cvtEnsureCareerEvolution } from './record';
import { ceStartResurgence } from './resurgences';

/** With this luck, no old song returns by itself. */
const QUIET = 0.5;

beforeEach(() => setChance(() => QUIET));
// The chance is shared by the whole module, so it has to be put back after each test.
afterEach(() => setChance(Math.random));

/**
 * The trend lasts until week 90, so it doesn't change during a test unless the test sets an
 * earlier end.
 */
function begin(fields: Partial<Career>, trend = { genre: 'Rock', strength: 1.3 }) {
  useCareer(career({ week: 40, settings: { mogulInfiniteEnergy: false }, ...fields }));
  const evolution = cvtEnsureCareerEvolution();
  Object.assign(evolution.trend, { endsWeek: 90, ...trend });
  return evolution;
}

function weekOn(): string[] {
  state.week += 1;
  const log: WeeklyEventLog = [];
  cvtProcessCareerEvolutionWeek(log);
  return log.map(({ parts }) => parts.map((part) => (typeof part === 'string' ? part : part.bold)).join(''));
}

test('whoever plays what the industry turns to is heard more, once a week', () => {
  const fitting = song({ genre: 'Rock', weeklyStreams: 20_000, streams: 90_000, recentWeeks: [20_000] });
  const other = song({ genre: 'Pop', weeklyStreams: 20_000, recentWeeks: [20_000] });
  begin({ songs: [fitting, other], cash: 10 });
  weekOn();
  // A second run in the same week must add nothing.
  cvtProcessCareerEvolutionWeek([]);
  // The lift adds 2,100 streams, which is 10.5% of 20,000, to the week and to the total.
  expect(fitting).toMatchObject({ weeklyStreams: 22_100, streams: 92_100, recentWeeks: [22_100] });
  expect(fitting.earnings).toBeCloseTo(7.35);
  expect(other.weeklyStreams).toBe(20_000);
  // The song keeps the exact 7.35, but the cash gets whole dollars: 10 + 7 = 17.
  expect(state.cash).toBe(17);
  expect(state.transactions.map(({ amount }) => amount)).toEqual([7]);
});

test('the industry turns to another genre when its taste has had its time', () => {
  const evolution = begin({});
  // The next week is 41, so the trend ends in the very week that is processed.
  evolution.trend.endsWeek = 41;
  expect(weekOn()).toEqual([expect.stringContaining('📡 New industry trend: ')]);
  expect(evolution.trend.genre).not.toBe('Rock');
  expect(evolution.trend).toMatchObject({ strength: 1.26, startedWeek: 41, endsWeek: 52 });
  expect(evolution.history[0]).toMatchObject({ type: 'trend', title: evolution.trend.name });
});

test('a song that returns is loudest in its first week; one that nobody can hear stays silent', () => {
  const weekly = { weeklyStreams: 10_000, recentWeeks: [10_000] };
  const heard = song(weekly);
  const gone = song({ ...weekly, status: 'delisted' });
  const { resurgences } = begin({ songs: [heard, gone], buzz: 0 });
  const source = { name: 'ClipTok rediscovery', multiplier: 1.85, icon: '📱' };
  state.week = 41;
  for (const each of [heard, gone]) ceStartResurgence(each, source);
  expect(ceStartResurgence(heard, source)).toBeUndefined();
  // weekOn adds one, so the week it processes is 41, in which the songs started to return.
  state.week = 40;
  weekOn();
  expect([heard.weeklyStreams, gone.weeklyStreams, state.buzz]).toEqual([18_500, 10_000, 19]);

  // Back to 10,000 streams, so that the second week's boost can be read by itself: 7,395, or 87%
  // of the first week's 8,500.
  Object.assign(heard, weekly);
  const { cash } = state;
  weekOn();
  expect([heard.weeklyStreams, state.cash - cash, state.buzz]).toEqual([17_395, 25, 19]);
  // This array was taken before the songs returned and stays empty. The current list has to be
  // read from the record again.
  expect(resurgences).toHaveLength(0);
  expect(cvtEnsureCareerEvolution().resurgences.find(({ songId }) => songId === heard.id)?.peakBoost).toBe(
    8_500,
  );
});

test('the best old songs return by themselves, at a chance that grows with the catalogue', () => {
  const songs = [
    song({ streams: 5 }),
    song({ streams: 5, quality: 90 }),
    song({ streams: 5, releasedWeek: 30 }),
  ];
  begin({ songs });
  expect(weekOn()).toEqual([]);
  // Low enough for a return, unlike the 0.5 of the week before.
  setChance(() => 0.0379);
  expect(weekOn()).toEqual([`📱 ${songs[1]!.title} is resurging through ClipTok rediscovery.`]);
});

test('new fans live where the artist is at home and known, and those who leave are missed everywhere', () => {
  const { regions, fanbase } = begin({ country: 'NG' });
  state.fans = 1_000;
  weekOn();
  const living = () => Object.values(regions).map(({ fans }) => fans);
  expect(living()).toEqual([250, 140, 200, 220, 200, 50]);
  expect(Object.values(regions).map(({ momentum }) => momentum)).toEqual([51, 49.8, 49.8, 51, 49.8, 49.8]);
  expect(fanbase).toMatchObject({ loyalty: 49.9, lastFanTotal: 1_000 });
  state.fans = 530;
  weekOn();
  // The regions held 1,060 fans together. With 530 left, each one is halved.
  expect(living()).toEqual([125, 70, 100, 110, 100, 25]);
});
