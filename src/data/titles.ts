import { chance, pick, whole } from '../core/chance';
import { CHART_DATA } from '../core/chart-world';
import { state } from '../core/state';
import { MORE_ALBUM_TITLES, MORE_SONG_TITLES } from './more-titles.data';
import { FAKE_SONG_ADJ, FAKE_SONG_NOUN, REAL_ALBUM_TITLES, REAL_SONG_TITLES } from './titles.data';

type Kind = 'song' | 'album';
interface Titled {
  title: string;
}

const SONGS = [...new Set([...REAL_SONG_TITLES, ...MORE_SONG_TITLES])];
const ALBUMS = [...new Set([...REAL_ALBUM_TITLES, ...MORE_ALBUM_TITLES])];
/** Two words that go together, such as "Amber Motel". */
const PAIRS = FAKE_SONG_ADJ.flatMap((adjective) =>
  FAKE_SONG_NOUN.map((noun) => `${adjective} ${noun}`).filter((pair) => !SONGS.includes(pair)),
);

const keyOf = (title: string | undefined): string => (title ?? '').trim().toLowerCase();

/**
 * Names works one after the other, each as nothing else is called: two hits of one name look like a mistake. `written`
 * is the share of songs whose title somebody thought of; the others have two words that go together.
 */
export function newTitles(kind: Kind, others: Iterable<Titled>, written = 0.5): () => string {
  const taken = new Set(Array.from(others, ({ title }) => keyOf(title)));
  const free = (titles: readonly string[]) => titles.filter((title) => !taken.has(keyOf(title)));
  const ready = free(kind === 'album' ? ALBUMS : SONGS);
  const pairs = kind === 'album' ? [] : free(PAIRS);
  return () => {
    const isWritten = pairs.length === 0 || (ready.length > 0 && chance(written));
    const titles = isWritten ? ready : pairs;
    // With thousands of works names come back at last.
    return titles.splice(whole(0, titles.length - 1), 1)[0] ?? pick(kind === 'album' ? ALBUMS : PAIRS) ?? '';
  };
}

/** What the industry's charts are full of. */
const onCharts = (kind: Kind): readonly Titled[] => (kind === 'album' ? CHART_DATA.albums : CHART_DATA.songs);

/** Everything that has a name already, the player's works among it. */
export const worksOf = (kind: Kind): readonly Titled[] => [
  ...onCharts(kind),
  ...(kind === 'album' ? state.projects : state.songs),
];

/** For the player. Once all names are used they come back, and the player is told. */
export const ideaForTitle = (kind: Kind): string => newTitles(kind, worksOf(kind), 1)();
