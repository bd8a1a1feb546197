import { showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { fetched, later } from '../../core/this-career';
import { translateWhatIsDrawn } from '../../i18n/as-drawn';
import { getCurrentLanguage, getLanguageName, languageFor } from '../../i18n/language';
import { careerNames } from '../../i18n/names';
import { fetchTexts } from '../../i18n/texts';
import { speak } from '../../i18n/translate';
import { markLanguage } from '../../platform/page-life';
import { untilChange } from '../until-change';
import { shownLanguage } from './shown-language';

const AGAIN_MS = 5_000;
let stopWaiting = () => {};

/**
 * Draws the game in the language of the career. Call it when another career is shown. Until its texts can be fetched, that
 * is English, not the language of the career before.
 */
export async function applyLanguage(): Promise<void> {
  const code = getCurrentLanguage();
  if (code === shownLanguage.value) return;
  try {
    const speak = await fetchLanguage(code);
    // Somebody may have chosen another one meanwhile.
    if (code === getCurrentLanguage()) speak();
  } catch (fault) {
    console.error('The language was not fetched', fault);
    if (code === getCurrentLanguage() && shownLanguage.value !== 'en') (await fetchLanguage('en'))();
    stopWaiting();
    stopWaiting = later(AGAIN_MS, applyLanguage);
  }
}

/** Fetches a language. The answer draws the game in it. */
async function fetchLanguage(code: string): Promise<() => void> {
  const texts = code === 'en' ? null : await fetchTexts(code);
  return () => {
    speak(texts, code, untilChange(careerNames));
    translateWhatIsDrawn(texts !== null);
    markLanguage(code);
    shownLanguage.set(code);
  };
}

/** The number of choices so far, and which of them has arrived. It counts until a later one arrives. */
let choices = 0;
let arrived = 0;

/** `code` is "auto" for the language of the phone. A language that can't be fetched isn't chosen. */
export async function changeLanguage(code: string): Promise<void> {
  const choice = code || 'auto';
  const place = ++choices;
  const language = languageFor(choice);
  const speak = await fetched(fetchLanguage(language));
  if (place < arrived) return;
  arrived = place;
  state.settings = { ...state.settings, language: choice };
  speak();
  // Another choice may mean the same language, so that nothing else redraws the list.
  updateUI();
  // Notices are stored, so they are written in English like all others.
  showToast('Language Changed', getLanguageName(language));
}
