import { isSeveralPeople } from '../../../data/bands';
import { lines } from '../../../data/names';
import { type Words, worded } from '../../chirp/worded';

/** What stands over a story, and the first thing it says. */
export type Wording = readonly [headline: string, lead: string];

/** Headlines, each with its lead in the line below. Gaps such as `{title}` are filled when the story is written. */
export function stories(text: TemplateStringsArray): readonly Wording[] {
  const written = lines(text);
  return written.flatMap((headline, place) => (place % 2 === 0 ? [[headline, written[place + 1]!]] : []));
}

/** The text with its gaps filled. Where it says `[opens|open]`, a band named before does the second. */
export function told(text: string, words: Words): string {
  let named = '';
  const agreed = text.replace(/\{(\w+)\}|\[([^|\]]+)\|([^\]]+)\]/g, (gap, word, one, several) => {
    if (!word) return isSeveralPeople(named) ? several : one;
    if (word === 'artist' || word === 'rival') named = String(words[word]);
    return gap;
  });
  return worded(agreed, words);
}
