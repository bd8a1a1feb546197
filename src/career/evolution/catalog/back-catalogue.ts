/*
 * Turns the career's released songs into catalogue entries with album, age, year and status, then
 * filters and sorts them for the player. backCatalogue reads the career state and builds new
 * entries at each call, so a list doesn't follow later changes. The player's choices live in
 * catalogFilter and are changed through ce3CatalogSet. Filter first, then pick the first songs, or
 * the limit would cut off matches.
 */
import { searchedBy } from '../../../common/search';
import { AGE_YEAR } from '../../../core/calendar';
import { firstSorted } from '../../../core/first-sorted';
import { bothForms } from '../../../core/ids';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { careerMemory } from '../../../core/this-career';
import { usualGenre } from '../../../data/genres';
import { resurging } from '../resurgences';

/** Whether an old song is successful again, could be, or is still too new. */
export type CatalogStatus = 'resurging' | 'eligible' | 'dormant' | 'new';

/**
 * The name stands under each song, in this colour, and `filter` is the shorter label in the list
 * of statuses. That list follows the order of the keys here.
 */
export const STATUSES: Record<CatalogStatus, { name: string; filter: string; colour: string }> = {
  resurging: { name: 'Resurging now', filter: 'Resurging', colour: 'var(--color-up)' },
  eligible: { name: 'Campaign eligible', filter: 'Campaign eligible', colour: 'var(--color-violet-pale)' },
  dormant: { name: 'Dormant catalog', filter: 'Dormant', colour: 'var(--color-ink-3)' },
  new: { name: 'Recent release', filter: 'Recent', colour: 'var(--color-verdict-modest)' },
};

/** From this age in weeks, a song belongs to the back catalogue. */
export const CATALOG_AGE = 8;

/** A song of the back catalogue, with facts about it. */
export interface CatalogSong {
  song: Song;
  /** Undefined for singles. */
  album: Project | undefined;
  /** In weeks. */
  age: number;
  /** The current year minus the song's age, in years of 52 weeks. */
  year: number;
  status: CatalogStatus;
}

/**
 * A release week later than the current week gives 0, never a negative age.
 */
export const songAge = (song: Song): number => Math.max(0, state.week - releaseWeekOf(song));

/**
 * The order of the checks matters: a resurging song is shown as such even when it is younger than
 * CATALOG_AGE. Otherwise a song aged 7 weeks is new, and at 8 weeks its weekly streams decide.
 */
function statusOf({ weeklyStreams }: Song, age: number, isResurging: boolean): CatalogStatus {
  if (isResurging) return 'resurging';
  if (age < CATALOG_AGE) return 'new';
  return weeklyStreams > 0 ? 'eligible' : 'dormant';
}

/** All released songs except for anniversary tracks, which belong to their edition. */
export function backCatalogue(songs: readonly Song[] = state.songs): CatalogSong[] {
  // Both forms of each id go in, because Set and Map lookups don't convert: 7 would not find '7'.
  const heard = new Set<unknown>([...resurging()].flatMap(bothForms));
  const albums = new Map<unknown, Project>(
    state.projects.flatMap((album) => bothForms(album.id).map((id) => [id, album] as const)),
  );
  // The year goes by full years of age. In 2026, a song aged 56 weeks gives floor(56 / 52) = 1, so
  // 2025.
  return songs
    .filter((song) => isReleased(song) && !song.isAnniversaryTrack)
    .map((song) => {
      const age = songAge(song);
      return {
        song,
        album: albums.get(song.project),
        age,
        year: state.date.getFullYear() - Math.floor(age / AGE_YEAR),
        status: statusOf(song, age, heard.has(song.id)),
      };
    });
}

export type CatalogSort = 'streams' | 'weekly' | 'revenue' | 'oldest' | 'newest';

/** The player's filters. 'all' means any. */
export interface CatalogFilter {
  /**
   * Looked for in the titles of the song and its album.
   */
  query: string;
  /** An album id, or 'single'. */
  album: string;
  /**
   * Text like the other options, although CatalogSong has the year as a number.
   */
  year: string;
  genre: string;
  status: CatalogStatus | 'all';
  sort: CatalogSort;
}

export const catalogFilter = careerMemory<CatalogFilter>(() => ({
  query: '',
  album: 'all',
  year: 'all',
  genre: 'all',
  status: 'all',
  sort: 'streams',
}));

/**
 * Puts a new object in place of the old one instead of changing it. The Key type ties the value to
 * its field, so a wrong sort or status doesn't compile.
 */
export const ce3CatalogSet = <Key extends keyof CatalogFilter>(key: Key, value: CatalogFilter[Key]): void =>
  catalogFilter.set({ ...catalogFilter.value, [key]: value });

/**
 * The filter and its list of options both use this, so that their values match.
 */
export const genreOf = ({ genre }: Song): string => usualGenre(genre || 'Unknown');

/**
 * Sorting is ascending by these numbers, so a minus sign puts the largest first: 70 and 60 streams
 * become -70 and -60.
 */
const ORDERS: Record<CatalogSort, (each: CatalogSong) => number> = {
  streams: ({ song }) => -song.streams,
  weekly: ({ song }) => -song.weeklyStreams,
  revenue: ({ song }) => -song.earnings,
  oldest: ({ age }) => -age,
  newest: ({ age }) => age,
};

/**
 * A song has to pass every filter. Values are compared as text, so the year 2025 matches '2025',
 * and a song without a known album counts as 'single'.
 */
export function filterCatalogue(songs: readonly CatalogSong[], filter: CatalogFilter): CatalogSong[] {
  const finds = searchedBy(filter.query);
  const isWanted = (wanted: string, value: unknown) => wanted === 'all' || wanted === String(value);
  return songs.filter(
    ({ song, album, year, status }) =>
      isWanted(filter.status, status) &&
      isWanted(filter.year, year) &&
      isWanted(filter.genre, genreOf(song)) &&
      isWanted(filter.album, album?.id ?? 'single') &&
      finds(song.title, album?.title),
  );
}

/** The first songs in the player's order. */
export function firstInCatalogue(
  songs: readonly CatalogSong[],
  sort: CatalogSort,
  count: number,
): CatalogSong[] {
  const place = ORDERS[sort];
  return firstSorted(songs, count, (one, other) => place(one) - place(other));
}
