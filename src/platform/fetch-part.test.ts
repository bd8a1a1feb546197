/*
 * Checks that `once` drops a rejected promise but keeps a fulfilled one, using a loader that fails
 * on its first call.
 */
import { expect, it, vi } from 'vitest';
import { once } from './fetch-part';

it('loads a part once, and again only after a failure', async () => {
  const load = vi
    .fn<() => Promise<string>>()
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue('part');
  const part = once(load);
  await expect(part()).rejects.toThrow('offline');
  expect([await part(), await part()]).toEqual(['part', 'part']);
  // The failure and the retry; the third `part()` reuses the promise.
  expect(load).toHaveBeenCalledTimes(2);
});
