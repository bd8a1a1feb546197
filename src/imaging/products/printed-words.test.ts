import { expect, test } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { tapeLabel } from './printed-words';

test.each([
  [{}, ['Tide', 'Vera Lune']],
  [{ casLine1: 'Vera Lune', casLine2: 'Side A', casSideB: 'Side B' }, ['Tide', 'Vera Lune']],
  [{ casLine1: 'ZZTOPP' }, ['ZZTOPP', 'Side A', 'Side B']],
  [{ casLine1: 'Vera Lune', casLine2: 'Day', casSideB: 'Night' }, ['Vera Lune', 'Day', 'Night']],
])('the label of a tape with %o', (written, lines) => {
  useCareer(career());
  expect(tapeLabel({ type: 'cassette', name: 'Tape', linkedMusic: 'Tide', ...written })).toEqual(lines);
});
