import { takesAn } from '../core/format';
import { isSeveralPeople } from '../data/bands';
import { inOneDot } from '../i18n/sentence';

/** The words for the gaps of a text: `{title}` is replaced by the word `title`. */
export type Words = Readonly<Record<string, string | number>>;

const ARTISTS = new Set(['artist', 'player', 'rival', 'leader', 'guest']);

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
      return `${takesAn(filled) ? `${a}n` : a} ${quote}${filled}`;
    },
  );
  return inOneDot(full);
}
