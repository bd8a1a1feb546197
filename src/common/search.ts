import { inBothLanguages } from '../i18n/in-language';

/**
 * A text for comparing it with what somebody has typed: "sao paulo" for São Paulo, "tromso" for Tromsø, "hip hop" for
 * Hip-Hop, "don’t" as an iPhone writes it for "don't". No phone's language changes it, or a Turkish one would make "ı" of
 * "I". U+200B only says where a long Japanese word may end its line. Japanese keyboards write hiragana first, and Hindi
 * is often typed without the dots of its letters.
 */
export const plainText = (text: string): string =>
  text
    .normalize('NFKD')
    .replace(/[\u0300-\u036f\u093c\u200b]/g, '')
    .replace(/[ァ-ヶ]/g, (sign) => String.fromCharCode(sign.charCodeAt(0) - FROM_HIRAGANA))
    .toLowerCase()
    .replace(/[\s\p{Pd}]+/gu, ' ')
    .replace(/[øłđıßæœ‘’“”]/g, (sign) => PLAIN[sign]!)
    .trim();

/** How far a katakana sign stands behind the same in hiragana. */
const FROM_HIRAGANA = 0x60;

/** What Unicode doesn't split into a plain sign and an accent. */
const PLAIN: Readonly<Record<string, string>> = {
  ø: 'o',
  ł: 'l',
  đ: 'd',
  ı: 'i',
  ß: 'ss',
  æ: 'ae',
  œ: 'oe',
  '‘': "'",
  '’': "'",
  '“': '"',
  '”': '"',
};

/**
 * Returns a function that tells whether its texts contain the search. Titles and names are given as they are, words of the
 * game `inBothLanguages`. What takes time to put together, such as a translation, can be a function: an empty search finds
 * everything without asking.
 */
export function searchedBy(query: string): (...texts: Searched[]) => boolean {
  const wanted = plainText(query);
  if (!wanted) return () => true;
  return (...texts) =>
    plainText(texts.map((text) => (typeof text === 'function' ? text() : text)).join(' ')).includes(wanted);
}

type Searched = string | null | undefined | (() => string);

/** The same for songs and albums, by title and genre. */
export function worksBy(query: string): (work: { title: string; genre?: string | null }) => boolean {
  const finds = searchedBy(query);
  return ({ title, genre }) => finds(title, () => inBothLanguages(genre));
}
