import { expect, it } from 'vitest';
import { plainText, searchedBy } from './search';

it.each([
  ['São Paulo', 'sao paulo'],
  ['Bogotá', 'Bogota'],
  ['Tromsø', 'tromso '],
  ['Łódź', 'lodz'],
  ['İstanbul', 'istanbul'],
  ['Music Icon', 'MUSIC ICON'],
  ['Music Icon', 'musıc ıcon'],
  ["Don't Look", 'don’t look'],
  ['Tide', 'Ｔｉｄｅ'],
  ['ラテン\u200bポップ', 'ラテンポップ'],
])('finds %s by "%s"', (name, typed) => {
  expect(plainText(name)).toBe(plainText(typed));
});

it('keeps words apart that differ by a vowel sign', () => {
  expect(searchedBy('दिन')('दान')).toBe(false);
});
