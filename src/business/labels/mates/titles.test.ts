import { expect, it } from 'vitest';
import { shortName } from './titles';

it.each([
  ['Ada Moss', 'Ada'],
  ['The Copper Wolves', 'The Copper Wolves'],
  ['Dead Librarians', 'Dead Librarians'],
  ['MC Alder', 'MC Alder'],
  ['Mr. Tide', 'Mr. Tide'],
  ['Theo Lind', 'Theo'],
])('suggests titles that shorten %s to %s', (name, short) => {
  expect(shortName(name)).toBe(short);
});
