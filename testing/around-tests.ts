import { afterAll, afterEach, vi } from 'vitest';
import { setChance } from '../src/core/chance';

/**
 * The game carries on after an error and only logs it. In a test such an error is a failure, unless the test itself
 * listens to `console.error`.
 */
const logged: unknown[][] = [];
const log = console.error;
console.error = (...said) => {
  logged.push(said);
  log(...said);
};

afterEach(() => {
  const [first] = logged.splice(0);
  const cause = first?.find((part) => part instanceof Error);
  if (first) throw new Error(`logged: ${first.join(' ')}`, { cause });
});

/** Most test files run one after another in the same thread. */
afterAll(() => {
  console.error = log;
  setChance(Math.random);
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});
