import { expect, test } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { formatNumber } from '../../core/format';
import { fansNow } from '../evolution/fanbase';
import { CE_COUNTRIES } from '../evolution/regions.data';
import { DOTS, onBall } from './globe/dots';
import { approach, drag, glide, isGliding, speedOf, viewOn } from './globe/turning';

test.each([
  [1_234_567.8, '1,234,567'],
  [-3, '0'],
  [Number.NaN, '0'],
])('%d people are written as %s', (fans, text) => {
  useCareer(career({ fans }));
  expect(formatNumber(fansNow())).toBe(text);
});

test('every market lies on land that the globe shows', () => {
  for (const { name, at } of CE_COUNTRIES) {
    const { x, y, z } = onBall(at);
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

  const japan = viewOn(CE_COUNTRIES.find(({ code }) => code === 'JP')!.at);
  view = viewOn(CE_COUNTRIES[0]!.at);
  for (frames = 0; view !== japan && frames < 200; frames++) {
    view = approach(view, japan);
    // The shorter way leads across the Pacific.
    expect(view.longitude < -80 || view.longitude > 130).toBe(true);
  }
  expect(view).toBe(japan);
});
