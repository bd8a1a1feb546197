import { showToast, updateUI } from '../../core/page';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { fetched } from '../../core/this-career';
import { getCurrentLanguage, getLanguageName } from '../../i18n/language';
import { fetchTexts, type Texts } from '../../i18n/texts';
import { untilChange } from '../until-change';
import { shownLanguage } from './shown-language';

/**
 * Draws the game in the language of the career. Call it when another career is shown. Without a connection that is
 * English, not the language of the career before.
 */
export async function applyLanguage(): Promise<void> {
  try {
    await drawInLanguage();
  } catch (fault) {
    console.error('The language was not fetched', fault);
    if (shownLanguage.value !== 'en') await speakNow('en', null);
  }
}

async function drawInLanguage(): Promise<void> {
  const code = getCurrentLanguage();
  if (code === shownLanguage.value) return;
  const texts = code === 'en' ? null : await fetchTexts(code);
  // Somebody may have chosen another one meanwhile.
  if (code === getCurrentLanguage()) await speakNow(code, texts);
}

async function speakNow(code: string, texts: Texts | null): Promise<void> {
  const [{ speak }, { careerNames }, { translateWhatIsDrawn }] = await Promise.all([
    import('../../i18n/translate'),
    import('../../i18n/names'),
    import('../../i18n/as-drawn'),
  ]);
  speak(texts, code, untilChange(careerNames));
  translateWhatIsDrawn(texts !== null);
  globalThis.document?.documentElement.setAttribute('lang', code);
  shownLanguage.set(code);
}

/** `code` is "auto" for the language of the phone. A language that can't be fetched isn't chosen. */
export async function changeLanguage(code: string): Promise<void> {
  const { language: before } = state.settings;
  const chosen = code || 'auto';
  state.settings = { ...state.settings, language: chosen };
  try {
    await fetched(drawInLanguage());
  } catch (thrown) {
    const isStillChosen = thrown instanceof Refusal && state.settings.language === chosen;
    if (isStillChosen) state.settings = { ...state.settings, language: before };
    throw thrown;
  }
  // Another choice may mean the same language, so that nothing else redraws the list.
  updateUI();
  // Notices are stored, so they are written in English like all others.
  showToast('Language Changed', getLanguageName(getCurrentLanguage()));
}
