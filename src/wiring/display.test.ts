/*
 * Spends cash, asks for a redraw and checks that the wired refresh steps bring the net worth up to
 * date.
 */
import { expect, test, vi } from 'vitest';
import { career, song, useCareer } from '../../testing/careers';
import { state } from '../core/state';
import { updateUI } from '../shell/router/refresh';
import './display';

test('what was bought leaves the net worth together with the cash', () => {
  vi.useFakeTimers();
  useCareer(career({ cash: 10_000, netWorth: 15_000, loan: 500, songs: [song()] }));
  state.cash -= 4_000;
  updateUI();
  // The refresh waits for a frame, which the fake clock has to reach.
  vi.runAllTimers();
  expect(state.netWorth).toBe(6_000 + 5_000 - 500);
  vi.useRealTimers();
});
