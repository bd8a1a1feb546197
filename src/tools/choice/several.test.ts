/*
 * Checks `toggled` with room for two and one value that stands alone: the lists that taps lead to,
 * and the error when a third name is tapped.
 */
import { expect, test } from 'vitest';
import { toggled } from './several';

const crew = { most: 2, alone: 'rotate' };

test.each([
  ['rotation sends everybody else away', ['Ada', 'Bo'], 'rotate', ['rotate']],
  ['a name ends the rotation', ['rotate'], 'Ada', ['Ada']],
  ['a second tap takes a name out', ['Ada', 'Bo'], 'Ada', ['Bo']],
])('%s', (_what, chosen, tapped, next) => {
  expect(toggled(chosen, tapped, crew)).toEqual(next);
});

test('there is no room for one more than allowed', () => {
  expect(() => toggled(['Ada', 'Bo'], 'Cy', crew)).toThrow('You can select up to 2.');
});
