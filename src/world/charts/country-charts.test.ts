/*
 * Checks the size, figures and caching of the country charts, and how promotions and boosts add
 * streams to a song. The tests share the game state, the source of chance and the drawn charts, so
 * each starts again from a fixed seed and a career in week 1.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../testing/careers';
import { seededChance, setChance } from '../../core/chance';
import { noStreams } from '../../core/record/streams';
import { state } from '../../core/state';
import { COUNTRY_DATA } from '../../data/countries';
import { resetChartWorld } from './build-world';
import { addSongRegionalWeeklyStreams, getRegionalChartSnapshot } from './country-charts';
import { runRegionalPromo } from './regional-promo';

beforeEach(() => {
  setChance(seededChance(6));
  useCareer(career({ week: 1, country: 'US' }));
  // Charts are kept by country and week. As each test starts in week 1, one drawn by an earlier
  // test could otherwise be returned.
  resetChartWorld();
});
afterEach(() => setChance(Math.random));

const figures = (code: string, type?: string) =>
  getRegionalChartSnapshot(code, type).map(({ weeklyStreams }) => weeklyStreams);

it('every country has a full Top 50 with no artist in it more than twice', () => {
  for (const code of Object.keys(COUNTRY_DATA)) {
    const chart = getRegionalChartSnapshot(code);
    const names = chart.map(({ artist }) => artist);
    const thrice = names.filter((name) => names.filter((other) => other === name).length > 2);
    // The code is compared as well, so that a failure names the country.
    expect([code, chart.length, thrice]).toEqual([code, 50, []]);
  }
});

it('a market decides how much its hits are played', () => {
  // Ordinary figures are capped at 1.2 times the market's ceiling, here 1.2 * 18,000,000.
  expect(Math.max(...figures('US'))).toBe(21_600_000);
  expect(Math.max(...figures('GH'))).toBeLessThan(183_390);
  // Viral figures are 0.3 to 1 times the ceiling of 800,000, whatever the slot or week.
  const viral = figures('NG', 'viral');
  expect(Math.min(...viral)).toBeGreaterThanOrEqual(240_000);
  expect(Math.max(...viral)).toBeLessThanOrEqual(800_000);
});

it("a chart stays as it is until the player's figures change or the week ends", () => {
  const mine = [9e7, 8e7, 7e7].map((NG) => song({ regionalWeekly: { NG } }));
  state.songs = [...mine, song({ regionalWeekly: { US: 9e7 } })];
  const chart = getRegionalChartSnapshot('NG');
  // The third song beats the industry's cap of 960,000, too, but an artist gets only two rows. The
  // last song has no streams in NG.
  expect(chart.filter(({ isPlayer }) => isPlayer).map(({ id }) => id)).toEqual([mine[0]!.id, mine[1]!.id]);
  expect(getRegionalChartSnapshot('NG')).toBe(chart);

  mine[2]!.regionalWeekly = { NG: 10e7 };
  const changed = getRegionalChartSnapshot('NG');
  expect(changed[0]!.id).toBe(mine[2]!.id);
  state.week = 2;
  // The player's figures are the same as before, so only the new week can cause this redraw.
  expect(getRegionalChartSnapshot('NG')).not.toBe(changed);
});

it('a promotion is heard at once, and only by who can pay for it', () => {
  const page = recordPage();
  const single = song({ weeklyStreams: 5, streams: 50, regionalWeekly: { NG: 5 } });
  Object.assign(state, { songs: [single], cash: 4_999 });
  expect(() => runRegionalPromo('NG')).toThrow('Need $5,000 for promo.');
  expect([state.cash, single.streams]).toEqual([4_999, 50]);

  state.cash = 5_000;
  runRegionalPromo('NG');
  expect(state.cash).toBe(0);
  // The campaign adds 10,000 streams to the 50 and 5 from before. The platforms share only the new
  // ones.
  expect(single).toMatchObject({
    streams: 10_050,
    weeklyStreams: 10_005,
    regionalWeekly: { NG: 10_005 },
    regionalStreams: { NG: 10_000 },
    platStreams: { spotify: 4_600, apple: 2_400, youtube: 0, soundcloud: 1_200, tidal: 1_000, pulse: 800 },
  });
  expect(page.opened).toEqual([['openRegionalChart', { country: 'NG' }]]);
});

it('a country can hear three campaigns in one week, and the ledger none of them', () => {
  recordPage();
  const single = song({ monthlyPlatStreams: noStreams() });
  Object.assign(state, { songs: [single], cash: 50_000 });
  for (const country of ['NG', 'NG', 'NG']) runRegionalPromo(country);
  // Three campaigns cost 3 * 5,000 and bring 3 * 10,000 streams, of which Spotify gets 3 * 4,600.
  expect([state.cash, state.transactions, single.regionalWeekly.NG]).toEqual([35_000, [], 30_000]);
  expect(single.monthlyPlatStreams.spotify).toBe(13_800);
});

it('a boost is spread over the whole world', () => {
  const single = song();
  addSongRegionalWeeklyStreams(single, 10_000.9);
  expect(single.regionalWeekly).toMatchObject({ US: 2_524, UK: 466, NG: 155, GH: 97, SA: 105 });
  // The fraction is cut off first, and sharing by country must not lose a stream to rounding.
  expect(Object.values(single.regionalStreams!).reduce((sum, streams) => sum + streams, 0)).toBe(10_000);
});
