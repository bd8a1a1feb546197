/*
 * Checks that the stored choice and the language on the page stay right when texts come late or
 * not at all. The tests drive `changeLanguage` and `applyLanguage` and replace `fetchTexts` where
 * the network matters. The shown language outlives a test, so each one ends by applying a fresh
 * career.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { setPage } from '../../core/page';
import { NotLoaded } from '../../core/refusal';
import { state } from '../../core/state';
import { inLanguage } from '../../i18n/in-language';
import * as texts from '../../i18n/texts';
import { applyLanguage, changeLanguage } from './apply-language';
import { shownLanguage } from './shown-language';

const said: string[][] = [];

beforeEach(() => {
  said.length = 0;
  setPage({ showToast: (...words) => void said.push(words as string[]), updateUI: () => {} });
  useCareer(career());
  vi.spyOn(console, 'error').mockImplementation(() => {});
});

// The mocks go first, or `applyLanguage` would still meet the failing `fetchTexts`. It reads the
// language from the state, so the fresh career has to be in place before it.
afterEach(async () => {
  vi.restoreAllMocks();
  useCareer(career());
  await applyLanguage();
});

const goOffline = () => vi.spyOn(texts, 'fetchTexts').mockRejectedValue(new TypeError('Failed to fetch'));

test('a language that can’t be fetched isn’t chosen', async () => {
  await changeLanguage('de');
  expect([shownLanguage.value, inLanguage('Settings')]).toEqual(['de', 'Optionen']);
  // The notice is stored, so it is in English.
  expect(said).toEqual([['Language Changed', 'Deutsch']]);
  // `changeLanguage` waits for the texts before it touches the settings, so a failed "fr" leaves
  // both values at "de".
  goOffline();
  await expect(changeLanguage('fr')).rejects.toThrow(NotLoaded);
  expect([state.settings.language, shownLanguage.value]).toEqual(['de', 'de']);
});

test.each([
  ['the later one fails', ['fr', 'de'], 'de', 'fr'],
  ['the earlier one arrives last', ['fr', 'de'], '', 'de'],
])('of two choices on a slow network, one counts: %s', async (_what, codes, failing, chosen) => {
  const arrives = new Map<string, () => void>();
  vi.spyOn(texts, 'fetchTexts').mockImplementation(
    (code) =>
      new Promise((resolve, reject) => {
        arrives.set(code, () => (code === failing ? reject(new TypeError('Failed to fetch')) : resolve({})));
      }),
  );
  // `changeLanguage` runs up to `fetchTexts` without a pause, so `arrives` holds both codes once
  // this line is done.
  const answers = codes.map((code) => changeLanguage(code).catch(() => {}));
  // The answers come in reverse: place 0 is "de" with `answers.at(-1)`, place 1 is "fr" with
  // `answers.at(-2)`.
  for (const [place, code] of codes.toReversed().entries()) {
    arrives.get(code)!();
    await answers.at(-1 - place);
  }
  expect([state.settings.language, shownLanguage.value]).toEqual([chosen, chosen]);
});

test('without a connection, a career is in English, not in the language of the one before', async () => {
  await changeLanguage('de');
  goOffline();
  useCareer(career({ settings: { ...state.settings, language: 'fr' } }));
  // The fetch of "fr" fails while "de" is shown, so English steps in, which needs no fetch.
  await applyLanguage();
  expect([shownLanguage.value, inLanguage('Settings')]).toEqual(['en', 'Settings']);
});
