import { sumOf } from '../../../core/numbers';
import type { Song } from '../../../core/record/song';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';
import { shownAlbums, shownSongs, singles } from '../artist/releases';
import { playsOf, weeklyPlaysOf } from '../plays';

/** The plays of the player's songs on Soundify, without hidden songs. */
export const totalPlays = (): number => sumOf(shownSongs(), playsOf);

export function overview() {
  const songs = shownSongs();
  const albums = shownAlbums().length;
  return {
    plays: sumOf(songs, playsOf),
    weekly: sumOf(songs, weeklyPlaysOf),
    singles: singles().length,
    albums,
    features: songs.filter(({ isFeature }) => isFeature).length,
    top: leading(songs, ({ streams }) => streams, playsOf),
    trending: leading(songs, ({ weeklyStreams }) => weeklyStreams, weeklyPlaysOf),
  };
}

export interface Leader {
  song: Song;
  plays: number;
  /** Compared with the first entry, from 0 to 1. */
  share: number;
}

const MOST = 5;

/**
 * The top songs by plays in all apps. A song further down may have more plays on Soundify than the first one; then its
 * bar is full too.
 */
function leading(
  songs: readonly Song[],
  heard: (song: Song) => number,
  here: (song: Song) => number,
): Leader[] {
  const leaders = songs.toSorted((one, other) => heard(other) - heard(one)).slice(0, MOST);
  const most = (leaders[0] && here(leaders[0])) || 1;
  return leaders.map((song) => ({ song, plays: here(song), share: Math.min(1, here(song) / most) }));
}

interface Audience {
  loyal: Group;
  others: Group;
  /** Fans for each listener, in percent: "12.5%". */
  conversion: string;
}

interface Group {
  people: number;
  percent: number;
}

export function audience(): Audience {
  const { fans, listeners } = state;
  const group = (people: number): Group => ({
    people,
    percent: Math.min(100, Math.round((100 * people) / (listeners || 1))),
  });
  const loyal = Math.floor(0.15 * fans);
  return {
    loyal: group(loyal),
    others: group(Math.max(0, listeners - loyal)),
    conversion: listeners > 0 ? `${((100 * fans) / listeners).toFixed(1)}%` : '0%',
  };
}

/** The estimated week in which the career began. */
export const activeSince = (): number => Math.max(1, (state.week || 1) - 2 * releasedSongs().length);
