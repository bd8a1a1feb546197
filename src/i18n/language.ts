import { state } from '../core/state';
import { preferredLanguage } from '../platform/device';
import { DISABLED_LANGUAGES, SUPPORTED_LANGUAGES } from './languages';
import { hasTexts } from './texts';

const isSupported = (code: string): boolean => SUPPORTED_LANGUAGES.some((language) => language.code === code);

/** The game's language for a tag such as "pt-BR" or "tl". English if there is none. */
export function normalizeLanguageCode(tag: unknown): string {
  const code = String(tag ?? '')
    .toLowerCase()
    .replace('_', '-');
  if (/^(?:tl|fil)/.test(code)) return 'fil';
  for (const begins of ['pt', 'id']) if (code.startsWith(begins)) return begins;
  const [first = ''] = code.split('-');
  return isSupported(first) ? first : 'en';
}

/** The language in force: the career's own, or that of the phone. */
export const getCurrentLanguage = (): string => languageFor(String(state.settings.language || 'auto'));

/** The language that a choice leads to. "auto" is that of the phone. Languages without texts are shown in English. */
export function languageFor(choice: string): string {
  const code = normalizeLanguageCode(choice === 'auto' ? preferredLanguage() : choice);
  return DISABLED_LANGUAGES.has(code) || !hasTexts(code) ? 'en' : code;
}

export const getLanguageName = (code: string): string =>
  SUPPORTED_LANGUAGES.find((language) => language.code === code)?.native ?? 'English';

/** Whether there is anything to choose from. */
export const hasLanguages = (): boolean =>
  SUPPORTED_LANGUAGES.some(({ code }) => code !== 'en' && hasTexts(code));
