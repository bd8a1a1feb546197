/*
 * Checks that names of the sides reach the label only if they differ from “Side A” and “Side B”,
 * and that a title from the player replaces the product's name.
 */
import { expect, test } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { tapeLabel } from './printed-words';

test.each([
  [{}, ['Tape', 'Vera Lune']],
  [{ casLine1: 'Vera Lune', casLine2: 'Side A', casSideB: 'Side B' }, ['Tape', 'Vera Lune']],
  [{ merchTitle: 'Tide', casLine2: 'Day', casSideB: 'Night' }, ['Tide', 'Vera Lune', 'Day', 'Night']],
])('the label of a tape with %o', (written, lines) => {
  useCareer(career());
  expect(tapeLabel({ type: 'cassette', name: 'Tape', linkedMusic: 'Water', ...written })).toEqual(lines);
});
