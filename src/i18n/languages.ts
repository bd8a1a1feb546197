export interface Language {
  code: string;
  name: string;
  /** The language's own name for itself. */
  native: string;
  flag: string;
}

const language = (code: string, name: string, native: string, flag: string): Language => ({
  code,
  name,
  native,
  flag,
});

/** A new language is a row here, and a file like `texts/de.json` that begins as `{}`. */
export const SUPPORTED_LANGUAGES: readonly Language[] = [
  language('en', 'English', 'English', '🇺🇸'),
  language('es', 'Spanish', 'Español', '🇪🇸'),
  language('pt', 'Portuguese', 'Português', '🇧🇷'),
  language('fr', 'French', 'Français', '🇫🇷'),
  language('de', 'German', 'Deutsch', '🇩🇪'),
  language('it', 'Italian', 'Italiano', '🇮🇹'),
  language('id', 'Indonesian', 'Indonesia', '🇮🇩'),
  language('fil', 'Filipino', 'Filipino', '🇵🇭'),
  language('hi', 'Hindi', 'हिन्दी', '🇮🇳'),
  language('ja', 'Japanese', '日本語', '🇯🇵'),
  language('ko', 'Korean', '한국어', '🇰🇷'),
];

/** Careers that were saved in one of these languages are shown in English. */
export const DISABLED_LANGUAGES: ReadonlySet<string> = new Set(['ar']);

/** Written from right to left. */
export const RTL_LANGUAGES: ReadonlySet<string> = new Set();
