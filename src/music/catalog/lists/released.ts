import { live } from '../../../core/live';
import { open } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';
import { isCounted } from '../../../sim/model/album-performance';
import { highestFirst } from '../highest-first';
import { getOfficialProjectDebut, getOfficialSongDebut, isExactDebutRecord } from '../official-debut';
import { earningsOf, streamsOf } from '../song-totals';
import { type TrackRow, tracksByAlbum } from '../tracks';

export type ReleasedTab = 'tracks' | 'projects' | 'debuts';
export type ReleasedSort = 'newest' | 'streams' | 'debut' | 'revenue' | 'az';

/** The tab and order of the screen. The order is kept until the game is closed. */
export const releasedScreenFilter = live<{ tab: ReleasedTab; sort: ReleasedSort }>({
  tab: 'tracks',
  sort: 'newest',
});

/** A song or album was opened from the screen. Whoever first leads back here, or opens a song, clears it. */
export const returnsToReleased = live(false);

export function openDetailFromReleasedScreen(kind: DebutRecord['kind'], id: number): void {
  returnsToReleased.set(true);
  open(kind === 'song' ? 'showSongDetails' : 'showProjectDetails', { id });
}

export const setReleasedTab = (tab: ReleasedTab): void =>
  releasedScreenFilter.set({ ...releasedScreenFilter.value, tab });

export const applyReleasedSort = (sort: ReleasedSort): void =>
  releasedScreenFilter.set({ ...releasedScreenFilter.value, sort });

/** The first week of a song or album. */
export interface DebutRecord {
  kind: 'song' | 'project';
  id: number;
  title: string;
  cover: string | null;
  week: number;
  /** Its first week hasn't been counted yet. */
  isJustOut: boolean;
  /** Until the first week is counted, this is the expected figure. Null if unknown. */
  debut: number | null;
  exact: boolean;
  lifetime: number;
  revenue: number;
  sub: string;
}

/** The real release week of an album. `releasedWeek` may still hold the planned one. */
const albumWeekOf = ({ releaseWeek, releasedWeek }: Project): number => releaseWeek ?? releasedWeek ?? 0;

export function releasedTracks(sort: ReleasedSort): Song[] {
  const tracks = releasedSongs();
  if (sort === 'az') return tracks.sort(byTitle);
  if (sort === 'streams') return highestFirst(tracks, ({ streams }) => streams);
  if (sort === 'revenue') return highestFirst(tracks, ({ earnings }) => earnings);
  return highestFirst(tracks, releaseWeekOf);
}

export function releasedProjects(sort: ReleasedSort): Project[] {
  const albums = state.projects.filter(isReleased);
  if (sort === 'az') return albums.sort(byTitle);
  if (sort !== 'streams') return highestFirst(albums, albumWeekOf);
  const streams = new Map([...tracksByAlbum()].map(([album, tracks]) => [album, streamsOf(tracks)]));
  return highestFirst(albums, (album) => streams.get(album) ?? 0);
}

/** One entry for each album, and for each song that was released without or before an album. */
export function debutRecords(sort: ReleasedSort): DebutRecord[] {
  const albums = state.projects.filter(isReleased);
  const weeks = new Map(albums.map((album) => [String(album.id), albumWeekOf(album)]));
  const cameFirst = (song: Song) => releaseWeekOf(song) < (weeks.get(String(song.project)) ?? Infinity);
  const tracks = tracksByAlbum();
  const records = [
    ...state.songs.filter((song) => isReleased(song) && cameFirst(song)).map(recordOfSong),
    ...albums.map((album) => recordOfAlbum(album, tracks.get(album) ?? [])),
  ];
  if (sort === 'az') return records.sort(byTitle);
  return highestFirst(records, DEBUT_ORDERS[sort]);
}

const DEBUT_ORDERS: Record<Exclude<ReleasedSort, 'az'>, (record: DebutRecord) => number> = {
  newest: ({ week }) => week,
  streams: ({ lifetime }) => lifetime,
  debut: ({ debut }) => debut || -1,
  revenue: ({ revenue }) => revenue,
};

const recordOfSong = (song: Song): DebutRecord => ({
  kind: 'song',
  id: song.id,
  title: song.title || 'Untitled Single',
  cover: song.coverArt,
  week: releaseWeekOf(song),
  isJustOut: song.pendingDebut === true,
  debut: getOfficialSongDebut(song),
  exact: isExactDebutRecord(song),
  lifetime: song.streams,
  revenue: song.earnings,
  sub: 'Single',
});

function recordOfAlbum(album: Project, tracks: readonly TrackRow[]): DebutRecord {
  const exact = isExactDebutRecord(album);
  return {
    kind: 'project',
    id: album.id,
    title: album.title || 'Untitled Album',
    cover: album.coverArt,
    week: albumWeekOf(album),
    isJustOut: !exact && !isCounted(album),
    debut: getOfficialProjectDebut(album),
    exact,
    lifetime: streamsOf(tracks),
    revenue: earningsOf(tracks),
    sub: album.type || 'Album',
  };
}

const byTitle = (one: { title: string }, other: { title: string }): number =>
  collator.compare(one.title, other.title);
const collator = new Intl.Collator();
