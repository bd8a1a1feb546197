import { chance, pick, whole } from '../core/chance';
import { CHART_DATA } from '../core/chart-world';
import type { Career } from '../core/record/career';
import { remembered } from '../core/remembered';
import { state } from '../core/state';
import { MORE_ALBUM_TITLES, MORE_SONG_TITLES } from './more-titles.data';
import { FAKE_SONG_ADJ, FAKE_SONG_NOUN, REAL_ALBUM_TITLES, REAL_SONG_TITLES } from './titles.data';

type Kind = 'song' | 'album';
interface Titled {
  title?: string;
}

const SONGS = [...new Set([...REAL_SONG_TITLES, ...MORE_SONG_TITLES])];
const ALBUMS = [...new Set([...REAL_ALBUM_TITLES, ...MORE_ALBUM_TITLES])];
/** Generated titles of two words, such as "Amber Motel". */
const PAIRS = FAKE_SONG_ADJ.flatMap((adjective) =>
  FAKE_SONG_NOUN.map((noun) => `${adjective} ${noun}`).filter((pair) => !SONGS.includes(pair)),
);

const keyOf = remembered((title) => title.trim().toLowerCase());

/** The keys of all these titles. New ones are looked for every week, and there are thousands. */
const KEYS = new Map([...SONGS, ...ALBUMS, ...PAIRS].map((title) => [title, keyOf(title)]));

/**
 * Returns a function for new titles. It never returns one that is in use, because two hits with the same title would
 * look like a mistake. `written` is the share of titles from the lists; the others are generated from two words.
 */
export function newTitles(kind: Kind, others: Iterable<Titled>, written = 0.5): () => string {
  const taken = new Set<string>();
  for (const { title } of others) taken.add(KEYS.get(title!) ?? keyOf(title ?? ''));
  const free = (titles: readonly string[]) => titles.filter((title) => !taken.has(KEYS.get(title)!));
  let freeWritten: string[] | undefined;
  const ready = () => (freeWritten ??= free(kind === 'album' ? ALBUMS : SONGS));
  let freePairs: string[] | undefined;
  const pairs = () => (freePairs ??= free(PAIRS));
  return () => {
    const isWritten = kind === 'album' || (chance(written) && ready().length > 0) || pairs().length === 0;
    const titles = isWritten ? ready() : pairs();
    // With thousands of songs, all titles can be used up. Then some are repeated.
    return titles.splice(whole(0, titles.length - 1), 1)[0] ?? pick(kind === 'album' ? ALBUMS : PAIRS) ?? '';
  };
}

/** All songs or albums on the industry's charts. */
const onCharts = (kind: Kind): readonly Titled[] => (kind === 'album' ? CHART_DATA.albums : CHART_DATA.songs);

/** The player's songs or albums, and the one that they have begun. Nobody else may take its title meanwhile. */
export const ownWorks = (kind: Kind, career: Career = state): readonly Titled[] =>
  kind === 'album'
    ? [...career.projects, career.projectCreationDraft ?? {}]
    : [...career.songs, career.songCreationDraft ?? {}];

/** All titles in use, including the player's. */
export const worksOf = (kind: Kind): readonly Titled[] => [...onCharts(kind), ...ownWorks(kind)];

/** Suggests a title to the player. If all are used up, titles are repeated, and the player is told. */
export const ideaForTitle = (kind: Kind): string => newTitles(kind, worksOf(kind), 1)();
