import { lines } from '../../../data/names';

/** The headline and the first sentence of a story. */
export type Wording = readonly [headline: string, lead: string];

/**
 * Reads headlines, each followed by a line with the first sentence. Gaps such as `{title}` are filled when the story is
 * written.
 */
export function stories(text: TemplateStringsArray): readonly Wording[] {
  const written = lines(text);
  return written.flatMap((headline, place) => (place % 2 === 0 ? [[headline, written[place + 1]!]] : []));
}
