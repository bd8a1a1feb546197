/*
 * Checks the verdict on opening offers after rights have been given up, at royalties on both sides
 * of the limits.
 */
import { expect, test } from 'vitest';
import { type Concession, concede } from './negotiate';
import { labelWith } from './offer';
import { verdictOn } from './verdict';
import { openingOffer } from './worth';

// Without the masters, 45 is worth 30. That would be enough for a fair deal, but a fair deal also
// needs the masters. From 30 it leaves 15, which is below 18 and therefore bad.
test.each<[label: string, royalty: number, given: Concession[], name: string]>([
  ['basement', 45, [], 'A fair deal'],
  ['basement', 45, ['control'], 'A fair deal'],
  ['basement', 45, ['masters'], 'A hard bargain'],
  ['basement', 45, ['360'], 'A hard bargain'],
  ['basement', 30, ['masters'], 'A bad deal'],
  ['olympus', 15, [], 'A bad deal'],
  ['olympus', 30, [], 'A fair deal'],
  // This label's good terms have a catch.
  ['predator_records', 50, [], 'A hard bargain'],
])('%s, %i % for the artist, and %o given up', (id, royalty, given, name) => {
  // The royalty of the row is put in last, so it replaces whatever the opening offer and the
  // concessions made of it.
  const offer = given.reduce((terms, each) => concede(terms, each, true), openingOffer(labelWith(id)!));
  expect(verdictOn({ ...offer, royalty }).name).toBe(name);
});
