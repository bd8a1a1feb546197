/*
 * Checks by example which bracketed endings of a title are expected to give way to a new mark, and
 * which to stay.
 */
import { expect, test } from 'vitest';
import { editionTitle, plainTitle } from './edition-title';

test('titles of editions do not pile up', () => {
  expect(editionTitle('Off Ramp', 'Remastered')).toBe('Off Ramp (Remastered)');
  expect(editionTitle('Off Ramp (Remastered)', 'Remastered')).toBe('Off Ramp (Remastered)');
  expect(editionTitle('Era 81 (Anniversary Edition)', 'Deluxe')).toBe('Era 81 (Deluxe)');
  // A remastered concert is still a concert.
  expect(editionTitle('The Water Tour (Live)', 'Remastered')).toBe('The Water Tour (Live) (Remastered)');
  // Two marks stand at the end here, and both are expected to go, not only the last.
  expect(editionTitle('Salt (Acoustic) (Remastered)', 'Live')).toBe('Salt (Live)');
  expect(plainTitle('The Water Tour (Live) (Remastered)')).toBe('The Water Tour');
  // Brackets alone don't make a mark: these words belong to the name.
  expect(plainTitle('Home (for Now)')).toBe('Home (for Now)');
});
