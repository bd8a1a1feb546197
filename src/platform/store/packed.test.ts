/*
 * Checks that `packer` returns the very same array, with no promise around it, where
 * `CompressionStream` doesn't exist.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { packer } from './packed';

const { CompressionStream } = globalThis;
afterEach(() => {
  // Unstubbing doesn't bring back a property that was deleted.
  Object.assign(globalThis, { CompressionStream });
  vi.unstubAllGlobals();
});

test('a browser that compresses nothing gets a career in pieces', () => {
  vi.stubGlobal('addEventListener', () => {});
  Reflect.deleteProperty(globalThis, 'CompressionStream');
  const career = ['{"week":2,', '"songs":[]}'];
  expect(packer()(career)).toBe(career);
});
