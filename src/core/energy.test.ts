/*
 * Switches unlimited energy on and off, then loads careers in which the huge figure outlived the
 * switch.
 */
import { expect, it } from 'vitest';
import { career, useCareer } from '../../testing/careers';
import { holdUnlimitedEnergy, toggleMogulEnergy } from './energy';
import { state } from './state';

it('limits energy to what was left, and leaves a real figure alone', () => {
  useCareer(career({ energy: 35, settings: { mogulInfiniteEnergy: false } }));
  toggleMogulEnergy(true);
  // Makes 1,000,000,099, which the next call must set back.
  state.energy += 100;
  holdUnlimitedEnergy();
  expect(state.energy).toBe(999_999_999);
  toggleMogulEnergy(false);
  expect(state.energy).toBe(35);
  // Above a full bar but below 1,000,000, so it counts as real and isn't cut to 100.
  state.energy = 260;
  holdUnlimitedEnergy();
  expect(state.energy).toBe(260);
});

// A stored figure is held between 0 and 100; one that is no number or too large gives 100.
it.each<[stored: unknown, energy: number]>([
  [undefined, 100],
  ['much', 100],
  [2_000_000, 100],
  [-8, 0],
  [260, 100],
])('a career that stored %s begins again with %i', (mogulStoredEnergy, energy) => {
  const settings = { mogulInfiniteEnergy: false, mogulStoredEnergy: mogulStoredEnergy as number };
  useCareer(career({ energy: 1_000_000_099, settings }));
  holdUnlimitedEnergy();
  expect(state.energy).toBe(energy);
});
