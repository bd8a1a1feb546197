import { isSeveralPeople } from '../data/bands';
import { inOneDot } from '../i18n/sentence';

/** The words for the gaps of a text: `{title}` is replaced by the word `title`. */
export type Words = Readonly<Record<string, string | number>>;

const ARTISTS = new Set(['artist', 'player', 'rival', 'leader', 'guest']);

/**
 * Words that sound as if they begin with a vowel: "an 8-week run", "an Odette fan", "an R&B song", but "a One Stop Early
 * kind of day" and "a UK Rap song".
 */
const VOWEL = /^(?:8|1[18](?!\d)|R&B|(?!one\b|uni[^n]|eu|UK\b)[aeiou])/i;

/**
 * Fills the gaps of a text. `[opens|open]` picks the second form if a name before it is a band's. "a" before a gap
 * becomes "an" if needed.
 */
export function worded(text: string, words: Words): string {
  let named = '';
  const full = text.replace(
    /(?:\b([aA]) (["“]?))?\{(\w+)\}|\[([^|\]]+)\|([^\]]+)\]/g,
    (_gap, a, quote, word, one, several) => {
      if (!word) return isSeveralPeople(named) ? several : one;
      const filled = String(words[word] ?? `{${word}}`);
      if (ARTISTS.has(word)) named = filled;
      if (!a) return filled;
      return `${VOWEL.test(filled) ? `${a}n` : a} ${quote}${filled}`;
    },
  );
  return inOneDot(full);
}
