import { lines } from '../../../data/names';

/** What stands over a story, and the first thing it says. */
export type Wording = readonly [headline: string, lead: string];

/** Headlines, each with its lead in the line below. Gaps such as `{title}` are filled when the story is written. */
export function stories(text: TemplateStringsArray): readonly Wording[] {
  const written = lines(text);
  return written.flatMap((headline, place) => (place % 2 === 0 ? [[headline, written[place + 1]!]] : []));
}
