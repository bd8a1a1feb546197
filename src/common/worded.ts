import { isSeveralPeople } from '../data/bands';

/** What a text may name: `{title}` stands for the word `title`. */
export type Words = Readonly<Record<string, string | number>>;

const ARTISTS = new Set(['artist', 'rival', 'leader']);

/** What begins with a vowel when it is spoken: "an 8-week run", "an Odette fan", but "a One Stop Early kind of day". */
const VOWEL = /^(?:8|1[18](?!\d)|(?!one\b|uni[^n]|eu)[aeiou])/i;

/**
 * The text with its gaps filled. Where it says `[opens|open]`, a band named before does the second. An "a" before a gap
 * becomes "an" where it has to.
 */
export function worded(text: string, words: Words): string {
  let named = '';
  return text.replace(
    /(?:\b(a) (["“]?))?\{(\w+)\}|\[([^|\]]+)\|([^\]]+)\]/g,
    (_gap, a, quote, word, one, several) => {
      if (!word) return isSeveralPeople(named) ? several : one;
      const filled = String(words[word] ?? `{${word}}`);
      if (ARTISTS.has(word)) named = filled;
      if (!a) return filled;
      return `${VOWEL.test(filled) ? 'an' : a} ${quote}${filled}`;
    },
  );
}
