/*
 * Checks how country codes become flag emojis, including the codes that have no flag.
 */
import { expect, test } from 'vitest';
import { cvtCountryFlag } from './countries';

test('every country has its flag, and what is none has a neutral sign', () => {
  // "UK" is read as GB, and small letters count like capitals. Each letter is moved by 0x1f1a5 to
  // its regional indicator: G is 71, which gives 0x1f1ec. "?" isn't two letters, and `null` is
  // treated as empty text, so both end as the globe.
  expect(['UK', 'gb', 'NG', '?', null].map(cvtCountryFlag)).toEqual(['🇬🇧', '🇬🇧', '🇳🇬', '🌐', '🌐']);
});
