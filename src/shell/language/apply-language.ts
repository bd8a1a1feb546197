import { saveGame, showToast } from '../../core/page';
import { state } from '../../core/state';
import { getCurrentLanguage, getLanguageName, t } from '../../i18n/language';
import { fetchTexts } from '../../i18n/texts';
import { fetchPart } from '../../platform/fetch-part';
import { shownLanguage } from './shown-language';

/** Draws the game in the language of the career. Call it when another career is shown. */
export async function applyLanguage(): Promise<void> {
  const code = getCurrentLanguage();
  if (code === shownLanguage.value) return;
  const texts = code === 'en' ? null : await fetchPart(() => fetchTexts(code));
  // Somebody may have chosen another one meanwhile.
  if (code !== getCurrentLanguage()) return;
  const [{ speak }, { translateWhatIsDrawn }] = await Promise.all([
    import('../../i18n/translate'),
    import('../../i18n/as-drawn'),
  ]);
  speak(texts);
  translateWhatIsDrawn(texts !== null);
  globalThis.document?.documentElement.setAttribute('lang', code);
  shownLanguage.set(code);
}

/** `code` is "auto" for the language of the phone. */
export async function changeLanguage(code: string): Promise<void> {
  state.settings = { ...state.settings, language: code || 'auto' };
  saveGame();
  await applyLanguage();
  showToast(t('language_changed'), getLanguageName(getCurrentLanguage()));
}
