/*
 * Checks which country's plaque getHighestCert picks when units are weighed by level.
 */
import { expect, test } from 'vitest';
import { getHighestCert } from './estimate';

test.each<[units: Record<string, number>, level: string | undefined]>([
  [{ ZA: 9_999 }, undefined],
  [{ ZA: 100_000 }, 'Diamond'],
  [{ ZA: 101_000, US: 999_999 }, 'Gold'],
  // Both weigh the same, and the United Kingdom stands first.
  [{ UK: 400_000, ZA: 200_000 / 1.5 }, 'Gold'],
])('a song with the units %o is taken for %s', (units, level) => {
  // Rounded up to whole streams, since getHighestCert rounds the units down. With ZA at 100,000
  // units this gives 15,000,000 streams.
  const regionalStreams = Object.fromEntries(
    Object.entries(units).map(([code, sold]) => [code, Math.ceil(sold * 150)]),
  );
  expect(getHighestCert({ regionalStreams })?.level).toBe(level);
});
