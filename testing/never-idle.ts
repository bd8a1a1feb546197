import { vi } from 'vitest';

/**
 * Keeps the phone busy, so that past weeks aren't written to the store. That would take half of the time of a test that
 * plays years.
 */
export const neverIdle = (): void => {
  vi.stubGlobal('requestIdleCallback', () => 0);
  vi.stubGlobal('cancelIdleCallback', () => {});
};
