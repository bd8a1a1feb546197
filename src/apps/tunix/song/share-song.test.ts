/*
 * Checks what sharing a song costs and brings, down to the last energy that is enough.
 */
import { expect, it } from 'vitest';
import { career, recordPage, useCareer } from '../../../../testing/careers';
import { state } from '../../../core/state';
import '../record';
import { shareTunixSong } from './share-song';

/**
 * Infinite energy is switched off, so that the price is really taken.
 */
const tired = (energy: number) => career({ energy, buzz: 10, settings: { mogulInfiniteEnergy: false } });

it('gives a little buzz each time', () => {
  const { toasts } = recordPage();
  useCareer(tired(14));
  shareTunixSong('Low Tide');
  shareTunixSong('Low Tide');
  expect(toasts[0]).toMatchObject({ title: 'Shared', message: 'Shared "Low Tide" (+2 Buzz)' });
  // Two shares: 14 - 2 × 5 = 4 energy, and 10 + 2 × 2 = 14 buzz.
  expect([state.energy, state.buzz]).toEqual([4, 14]);
});

// Energy at the start, then the energy and buzz that are left. A refused share changes neither.
it.each([
  [5, [0, 12]],
  [4, [4, 10]],
])('needs five of %i energy', (energy, left) => {
  useCareer(tired(energy));
  if (energy < 5) expect(() => shareTunixSong('Low Tide')).toThrow('Need 5 Energy');
  else shareTunixSong('Low Tide');
  expect([state.energy, state.buzz]).toEqual(left);
});
