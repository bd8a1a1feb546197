import { expect, it } from 'vitest';
import { plainText } from './plain-text';

it.each([
  ['São Paulo', 'sao paulo'],
  ['Bogotá', 'Bogota'],
  ['Tromsø', 'tromso '],
  ['Łódź', 'lodz'],
  ['İstanbul', 'istanbul'],
])('finds %s by "%s"', (name, typed) => {
  expect(plainText(name)).toBe(plainText(typed));
});
