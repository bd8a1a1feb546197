import { afterEach, expect, it } from 'vitest';
import { setChance } from '../../../core/chance';
import { generateJointAlbumName, shortName } from './titles';

afterEach(() => setChance(Math.random));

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

it('names two artists in the title of their album, but not a whole label', () => {
  setChance(() => 0);
  expect(generateJointAlbumName('Ada Moss', ['Bo Lind'])).toBe('Ada & Bo');
  expect(generateJointAlbumName('Ada Moss', ['Bo Lind', 'Cy Marsh', 'Di'])).toBe('Better Together');
});
