import { isSeveralPeople } from '../../data/bands';

/** What a text may name: `{title}` stands for the word `title`. */
export type Words = Readonly<Record<string, string | number>>;

const ARTISTS = new Set(['artist', 'rival', 'leader']);

/** The text with its gaps filled. Where it says `[opens|open]`, a band named before does the second. */
export function worded(text: string, words: Words): string {
  let named = '';
  return text.replace(/\{(\w+)\}|\[([^|\]]+)\|([^\]]+)\]/g, (gap, word, one, several) => {
    if (!word) return isSeveralPeople(named) ? several : one;
    const filled = String(words[word] ?? gap);
    if (ARTISTS.has(word)) named = filled;
    return filled;
  });
}
