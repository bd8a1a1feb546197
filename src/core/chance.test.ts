/*
 * Pins one draw, so a change to the hash or mixing fails.
 */
import { expect, it } from 'vitest';
import { seeded } from './chance';

it('draws the same for the same text as ever, or everybody in a stored career would be somebody else', () => {
  expect(seeded('chirp')()).toBeCloseTo(0.09218229, 8);
});
