/*
 * Checks that a single sign of a release is enough for isKnownToBeOut, even on a song otherwise
 * marked as unreleased.
 */
import { beforeEach, expect, test } from 'vitest';
import { career, song, useCareer } from '../../../../testing/careers';
import { isKnownToBeOut } from './snapshot';

beforeEach(() => {
  useCareer(career({ week: 12 }));
});

const VAULT = { status: 'unreleased', releasedWeek: null } as const;

// Week 0 is a real week, so a stored 0 has to count as a release.
test.each([
  [{}, true],
  [VAULT, false],
  [{ ...VAULT, status: 'Released' as never }, true],
  [{ ...VAULT, releasedWeek: 0 }, true],
  [{ ...VAULT, releaseDate: 'Spring 2019' }, true],
  [{ ...VAULT, streams: 3 }, true],
])('whether a song with %j is known to be out: %s', (fields, isOut) => {
  expect(isKnownToBeOut(song(fields))).toBe(isOut);
});
