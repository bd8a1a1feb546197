/*
 * Checks that typed text finds names despite accents, case, dashes and scripts, and that
 * translations are searched only where asked for.
 */
import { expect, it, vi } from 'vitest';
import { inBothLanguages } from '../i18n/in-language';
import { speak } from '../i18n/translate';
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
  ['Hip-Hop', 'hip hop'],
  ['Afro Pop', 'afro-pop'],
  ['Water — Vinyl', 'water vinyl'],
  ['ラテン\u200bポップ', 'ラテンポップ'],
  ['アイスが溶けるまで', 'あいすが溶けるまで'],
  ['ガラスのヴェール', 'がらすのゔぇーる'],
  ['ब्राज़ील', 'ब्राजील'],
])('finds %s by "%s"', (name, typed) => {
  // Both sides go through `plainText`, since a search compares them in that form.
  expect(plainText(name)).toBe(plainText(typed));
});

it('finds words of the game in both languages, and titles only as they are', () => {
  speak({ Money: 'Geld', 'Concept Album': 'Konzeptalbum' });
  // "Money" stands for a title here, so "geld" must not find it although the dictionary translates
  // it.
  const found = (query: string) => searchedBy(query)('Money', inBothLanguages('2031 · Concept Album'));
  expect(['money', 'geld', 'konzept', 'concept', '2031'].map(found)).toEqual([true, false, true, true, true]);
  speak(null);
});

it('translates nothing as long as nothing is searched', () => {
  const genre = vi.fn(() => 'Soul');
  expect([' ', 'soul', 'pop'].map((query) => searchedBy(query)('Tide', genre))).toEqual([true, true, false]);
  // The blank search never asks for the genre, the other two ask once each.
  expect(genre).toHaveBeenCalledTimes(2);
});

// Removing all combining marks would make these two words equal.
it('keeps words apart that differ by a vowel sign', () => {
  expect(searchedBy('दिन')('दान')).toBe(false);
});
