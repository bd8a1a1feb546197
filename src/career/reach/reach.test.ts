import { expect, test } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import { state } from '../../core/state';
import { campaignPrice, runCountryPromo } from './country-campaign';
import { fansByMarket, headCount } from './fans-by-market';
import { DOTS, onBall } from './globe/dots';
import { approach, drag, FIRST_VIEW, glide, isGliding, speedOf, viewOn } from './globe/turning';
import { MARKETS } from './markets.data';

test.each([
  [0, [0, 0, 0, 0, 0, 0, 0, 0, 0]],
  [999, [349, 149, 119, 79, 69, 49, 49, 39, 29]],
  [1_000, [350, 150, 120, 80, 70, 50, 50, 40, 30]],
])('%i fans live in these countries', (fans, expected) => {
  expect(fansByMarket(fans).map((market) => market.fans)).toEqual(expected);
});

test.each([
  [1_234_567.8, '1,234,567'],
  [-3, '0'],
  [Number.NaN, '0'],
])('%d people are written as %s', (people, text) => expect(headCount(people)).toBe(text));

test('a campaign takes the last dollar, and is refused without it', () => {
  const page = recordPage();
  useCareer(career({ cash: 15_000, fans: 100, buzz: 10 }));
  runCountryPromo('Brazil');
  const { cash, fans, buzz } = state;
  expect(cash).toBe(0);
  expect(fans).toBeGreaterThanOrEqual(600);
  expect(fans).toBeLessThan(1_600);
  expect([15, 16, 17, 18, 19]).toContain(buzz);
  expect(page.toasts[0]).toMatchObject({ title: 'Campaign Live!' });
  state.cash = 14_999;
  expect(() => runCountryPromo('Brazil')).toThrow('Need $15.0K for campaign.');
  expect(state).toMatchObject({ cash: 14_999, fans, buzz });
});

test.each([
  [0, 15_000],
  [25_000, 15_000],
  [100_000, 60_000],
  [10_000_000, 6_000_000],
])('with %i fans a campaign costs $%i', (fans, cash) => {
  useCareer(career({ fans }));
  expect(campaignPrice().cash).toBe(cash);
});

test('every market lies on land that the globe shows', () => {
  for (const { name, longitude, latitude } of MARKETS) {
    const { x, y, z } = onBall(longitude, latitude);
    const nearest = Math.max(...DOTS.map((dot) => dot.x * x + dot.y * y + dot.z * z));
    expect(nearest, name).toBeGreaterThan(Math.cos((8 * Math.PI) / 180));
  }
});

test('the globe follows the finger, never stands on its head and comes to rest', () => {
  let view = drag({ longitude: -179, latitude: 50 }, 10, 400);
  expect(view).toEqual({ longitude: 175.5, latitude: 55 });
  let speed = speedOf(-20);
  let frames = 0;
  for (; isGliding(speed); frames++) ({ view, speed } = glide(view, speed));
  expect(frames).toBe(68);
  expect(Math.abs(view.longitude)).toBeLessThanOrEqual(180);

  const japan = viewOn(MARKETS[3]);
  view = FIRST_VIEW;
  for (frames = 0; view !== japan && frames < 200; frames++) {
    view = approach(view, japan);
    // The shorter way leads across the Pacific.
    expect(view.longitude < -80 || view.longitude > 130).toBe(true);
  }
  expect(view).toBe(japan);
});
