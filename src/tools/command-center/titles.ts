import { now } from '../../core/clock';
import { state } from '../../core/state';
import { ideaForTitle } from '../../data/titles';

const keyOf = (title: string): string => title.trim().toLowerCase();
const titlesOf = (works: readonly { title: string }[]): Set<string> =>
  new Set(works.map(({ title }) => keyOf(title ?? '')));

const MOST_DRAWS = 31;

/** Titles that the player's catalogue doesn't have yet. If only known ones are drawn, a few letters make one new. */
export function batchTitles(kind: 'song' | 'album', count: number): string[] {
  const taken = titlesOf(kind === 'album' ? state.projects : state.songs);
  return Array.from({ length: count }, (_, place) => {
    let title = ideaForTitle(kind);
    for (let draw = 1; draw < MOST_DRAWS && taken.has(keyOf(title)); draw++) title = ideaForTitle(kind);
    if (taken.has(keyOf(title))) title += ` ${(now() + place).toString(36).slice(-4).toUpperCase()}`;
    taken.add(keyOf(title));
    return title;
  });
}

const DRAWS_FOR_ORDER = 500;

/** The same for songs that were ordered in words. */
export function orderedTitles(count: number): string[] {
  const taken = titlesOf(state.songs);
  const titles: string[] = [];
  for (let draw = 0; draw < DRAWS_FOR_ORDER && titles.length < count; draw++) {
    const title = ideaForTitle('song');
    if (taken.has(keyOf(title))) continue;
    taken.add(keyOf(title));
    titles.push(title);
  }
  while (titles.length < count) titles.push(`Studio Session ${now() % 100_000}-${titles.length + 1}`);
  return titles;
}
