/*
 * Plays touch events into captured listeners under a fake clock, and follows the last state
 * reported.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { onTouch } from './page-life';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('fingers are counted, and one whose end never came is forgotten', () => {
  const listeners: Record<string, (event: unknown) => void> = {};
  vi.stubGlobal('addEventListener', (type: string, listener: () => void) => {
    listeners[type] = listener;
  });
  let isTouched = false;
  onTouch((now) => {
    isTouched = now;
  });
  const after = (type: string, fingers: number, milliseconds = 0) => {
    // Only the length of `touches` is read, so empty places do for fingers.
    listeners[type]?.({ touches: Array(fingers) });
    vi.advanceTimersByTime(milliseconds);
    return isTouched;
  };
  expect([after('touchstart', 1), after('touchstart', 2), after('touchend', 1)]).toEqual([true, true, true]);
  expect(after('touchend', 0)).toBe(false);

  // The move at 4 s restarts the 5 s limit: still touched at 8 s, forgotten at 9 s.
  after('touchstart', 1, 4_000);
  expect(after('touchmove', 1, 4_000)).toBe(true);
  vi.advanceTimersByTime(1_000);
  expect(isTouched).toBe(false);
});
