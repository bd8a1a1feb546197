/*
 * Checks that initials skip symbols and fall back to a note, and that hues ignore case and outer
 * spaces.
 */
import { expect, test } from 'vitest';
import { hueOf, initials } from './initials';

test.each([
  ['Nova Reed', 'NR'],
  ['blue rain collective', 'BR'],
  ['  Zola  ', 'Z'],
  ['$ & Élan vital', 'ÉV'],
  ['王 小明', '王小'],
  ['🎤', '♪'],
  ['', '♪'],
])('the initials of "%s" are %s', (name, expected) => {
  expect(initials(name)).toBe(expected);
});

test('a name keeps its colour, and names that look alike are told apart', () => {
  expect(hueOf(' nova reed')).toBe(hueOf('Nova Reed'));
  // Only the last letter differs, by one, so the hashes are neighbours, and the multiplication
  // puts their hues about 137 or 222 apart.
  const hues = ['Ren Itoa', 'Ren Itob', 'Ren Itoc'].map(hueOf);
  expect(Math.min(Math.abs(hues[0]! - hues[1]!), Math.abs(hues[1]! - hues[2]!))).toBeGreaterThan(30);
});
