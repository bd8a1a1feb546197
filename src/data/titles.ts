import { chance, pick } from '../core/chance';
import { state } from '../core/state';
import {
  FAKE_SONG_ADJ,
  FAKE_SONG_NOUN,
  MORE_ALBUM_TITLES,
  MORE_SONG_TITLES,
  REAL_ALBUM_TITLES,
  REAL_SONG_TITLES,
} from './titles.data';

const TITLES = {
  song: [...REAL_SONG_TITLES, ...MORE_SONG_TITLES],
  album: [...REAL_ALBUM_TITLES, ...MORE_ALBUM_TITLES],
};

/** Any title from the list. The player is told if it is in their catalogue already. */
export const ideaForTitle = (kind: 'song' | 'album'): string => pick(TITLES[kind])!;

/** A title of two words, such as "Amber Motel". */
export const pairOfWords = (): string => `${pick(FAKE_SONG_ADJ)} ${pick(FAKE_SONG_NOUN)}`;

/** A title for a song of another artist. `written` is the share of titles from the list. */
export const anySongTitle = (written = 0.5): string =>
  chance(written) ? ideaForTitle('song') : pairOfWords();

const MOST_DRAWS = 20;

/** Draws titles for works of others. Each is new to the player's works and to `taken`, unless chance insists on it. */
export function newTitles(draw: () => string, taken: readonly { title: string }[] = []): () => string {
  const known = new Set([...taken, ...state.songs, ...state.projects].map(({ title }) => title));
  return () => {
    let title = draw();
    for (let draws = 1; draws < MOST_DRAWS && known.has(title); draws++) title = draw();
    known.add(title);
    return title;
  };
}
