/*
 * Checks the reach screen's figures and its globe without rendering either. The career tests put a
 * made-up career into the shared `state` and read the results back from there, so each sets up its
 * own first. The globe tests need no career, because turning and dots depend only on their
 * arguments and on fixed land data.
 */
import { beforeEach, expect, test } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import { formatNumber } from '../../core/format';
import { state } from '../../core/state';
import { fansNow } from '../evolution/fanbase';
import { dotsOnLand } from './globe/dots';
import { drag, glide, isGliding, speedOf } from './globe/turning';
import { fansIn, runCountryPromo } from './in-a-country';
import { MARKETS } from './markets.data';

beforeEach(() => void recordPage());

test.each([
  [1_234_567.8, '1,234,567'],
  [-3, '0'],
  [Number.NaN, '0'],
])('%d people are written as %s', (fans, text) => {
  useCareer(career({ fans }));
  expect(formatNumber(fansNow())).toBe(text);
});

// Each share is rounded down by itself: 999 × 0.35 = 349.65 gives 349.
test.each([
  [412_000, [144_200, 61_800, 49_440, 32_960, 28_840, 20_600, 20_600, 16_480, 12_360]],
  [999, [349, 149, 119, 79, 69, 49, 49, 39, 29]],
])('of %i fans, each market has its share', (fans, living) => {
  useCareer(career({ fans }));
  expect(MARKETS.map(fansIn)).toEqual(living);
});

test('a campaign takes the last dollar, and is refused without it', () => {
  useCareer(career({ cash: 15_000, fans: 100, buzz: 10 }));
  runCountryPromo('Brazil');
  const { cash, fans, buzz } = state;
  expect(cash).toBe(0);
  // The 100 fans from the start plus 500 to 1,499 new ones.
  expect(fans).toBeGreaterThanOrEqual(600);
  expect(fans).toBeLessThan(1_600);
  expect([15, 16, 17, 18, 19]).toContain(buzz);
  state.cash = 14_999;
  expect(() => runCountryPromo('Brazil')).toThrow('Need $15.0K for campaign.');
  // `pay` throws before anything is added, so fans and buzz keep the values of the first campaign.
  expect(state).toMatchObject({ cash: 14_999, fans, buzz });
});

test('the globe follows the finger, never stands on its head and comes to rest', () => {
  let view = drag({ longitude: -179, latitude: 50 }, 10, 400);
  // East: -179 - 0.55 × 10 = -184.5, which wraps to 175.5. North: 50 + 0.22 × 400 = 138, held at
  // 55.
  expect(view).toEqual({ longitude: 175.5, latitude: 55 });
  let speed = speedOf(-20);
  let frames = 0;
  for (; isGliding(speed); frames++) ({ view, speed } = glide(view, speed));
  // The speed starts at 11 and keeps 93% each frame; after 68 frames it is first below 0.08.
  expect(frames).toBe(68);
  expect(Math.abs(view.longitude)).toBeLessThanOrEqual(180);
});

test('the continents have dots, and the oceans have none', () => {
  // Dots lie 3.2 degrees apart, so a tolerance of 3 finds one around any point well inside a
  // continent.
  const isNear = (east: number, north: number) =>
    dotsOnLand().some(
      ({ longitude, sine }) =>
        Math.abs(longitude - east) < 3 && Math.abs((Math.asin(sine) * 180) / Math.PI - north) < 3,
    );
  expect([isNear(-100, 40), isNear(20, 5), isNear(133, -25)]).toEqual([true, true, true]);
  expect([isNear(-35, 30), isNear(80, -30), isNear(-140, 0)]).toEqual([false, false, false]);
});
