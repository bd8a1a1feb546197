import { expect, it, test } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { mirrorOf, waveOf } from './pieces/wave';
import { followersHere, runningTime } from './plays';

test('the wave of a song depends on its id alone', () => {
  const heights = waveOf(1).slice(0, 10);
  expect(heights).toEqual([50, 55, 41, 29, 29, 25, 12, 11, 29, 44]);
  expect(heights.map(mirrorOf)).toEqual([17, 19, 14, 10, 10, 8, 4, 3, 10, 15]);
  const all = waveOf(1_736_176_800_200);
  expect([Math.min(...all) >= 7, Math.max(...all) <= 56]).toEqual([true, true]);
});

it.each([
  [0, 0],
  [99, 79],
  [150_000, 120_000],
])('an artist with %i fans has %i followers', (fans, followers) => {
  useCareer(career({ fans }));
  expect(followersHere()).toBe(followers);
});

it.each([
  [0, '00:00'],
  [3_570, '59:30'],
  [3_785, '1:03:05'],
])('%i seconds of music last %s', (seconds, time) => expect(runningTime(seconds)).toBe(time));
