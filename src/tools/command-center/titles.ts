import { chance } from '../../core/chance';
import { now } from '../../core/clock';
import { state } from '../../core/state';
import { ideaForTitle, pairOfWords } from '../../data/titles';

const keyOf = (title: string): string => title.trim().toLowerCase();
const titlesOf = (works: readonly { title: string }[]): Set<string> =>
  new Set(works.map(({ title }) => keyOf(title ?? '')));

/** For whoever has used up the list, which holds some four hundred titles: "Paper Motel", or "Wild Orbit & Low Signal". */
function madeOfWords(): string {
  const [first, second] = [pairOfWords(), pairOfWords()];
  const isRepeated = second.split(' ').some((word) => first.includes(word));
  return isRepeated || chance(0.6) ? first : `${first} & ${second}`;
}

const DRAWS_FROM_LIST = 31;
const MOST_DRAWS = 50;

/** Titles that the player's catalogue doesn't have yet. If only known ones are drawn, a few letters make one new. */
export function batchTitles(kind: 'song' | 'album', count: number): string[] {
  const taken = titlesOf(kind === 'album' ? state.projects : state.songs);
  return Array.from({ length: count }, (_, place) => {
    let title = ideaForTitle(kind);
    for (let draw = 1; draw < MOST_DRAWS && taken.has(keyOf(title)); draw++)
      title = draw < DRAWS_FROM_LIST ? ideaForTitle(kind) : madeOfWords();
    if (taken.has(keyOf(title))) title += ` ${(now() + place).toString(36).slice(-4).toUpperCase()}`;
    taken.add(keyOf(title));
    return title;
  });
}

const DRAWS_FOR_ORDER = 500;
const LISTED_FOR_ORDER = 200;

/** The same for songs that were ordered in words. */
export function orderedTitles(count: number): string[] {
  const taken = titlesOf(state.songs);
  const titles: string[] = [];
  for (let draw = 0; draw < DRAWS_FOR_ORDER && titles.length < count; draw++) {
    const title = draw < LISTED_FOR_ORDER ? ideaForTitle('song') : madeOfWords();
    if (taken.has(keyOf(title))) continue;
    taken.add(keyOf(title));
    titles.push(title);
  }
  while (titles.length < count) titles.push(`Studio Session ${now() % 100_000}-${titles.length + 1}`);
  return titles;
}
