/*
 * Keeps the filter of the catalogue and turns it into the list to show. setSongFilter replaces one
 * field of the live filter, and songList then picks, sums and sorts the matching songs from the
 * career state. It stores nothing, so it must be called again when the filter or the career
 * changes.
 */
import { worksBy } from '../../common/search';
import { live } from '../../core/live';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { newestFirst } from '../catalog/lists/full-list';
import { earningsOf, streamsOf } from '../catalog/song-totals';
import { topTen } from './career-figures';

export interface SongListFilter {
  query: string;
  status: 'all' | 'released' | 'unreleased' | 'scheduled';
  sort: 'newest' | 'streams' | 'az';
}

/** The search and filters of the list. Kept until the game is closed. */
export const songListFilter = live<SongListFilter>({ query: '', status: 'all', sort: 'newest' });

/**
 * Sets a new object instead of changing the old one, and the key decides which values the compiler
 * accepts.
 */
export function setSongFilter<Key extends keyof SongListFilter>(key: Key, value: SongListFilter[Key]): void {
  songListFilter.set({ ...songListFilter.value, [key]: value });
}

const ORDERS: Readonly<Record<SongListFilter['sort'], (one: Song, other: Song) => number>> = {
  newest: newestFirst,
  // Most streams first: 30 against 10 gives a negative number for the song with 30.
  streams: (one, other) => other.streams - one.streams,
  az: (one, other) => one.title.localeCompare(other.title),
};

export interface SongList {
  /** Songs that are on no album, filtered and sorted. */
  songs: Song[];
  top: Song[];
  projects: Project[];
  released: number;
  inVault: number;
  streams: number;
  earnings: number;
}

/** The totals only include the songs shown. Albums are not filtered. */
export function songList({ query, status, sort }: SongListFilter): SongList {
  const isFound = worksBy(query);
  const songs = state.songs.filter(
    (song) => song.project === null && (status === 'all' || song.status === status) && isFound(song),
  );
  const released = songs.filter(isReleased);
  // Everything but the vault count comes from released songs. With four songs found and two
  // released, inVault is 4 - 2 = 2. Sorting in place leaves the career's order alone, since filter
  // and the spread made new arrays.
  return {
    top: topTen(released),
    released: released.length,
    inVault: songs.length - released.length,
    streams: streamsOf(released),
    earnings: earningsOf(released),
    songs: songs.sort(ORDERS[sort]),
    projects: [...state.projects].sort(newestFirst),
  };
}
