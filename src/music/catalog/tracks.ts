import { songArtists } from '../../common/credits';
import { sameId } from '../../core/ids';
import { isGone, isReleased, wasReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { isCompilation, songsByAlbum } from '../../sim/model/album-songs';
import { projectWith, songWith } from './find';

/*
 * Which tracks are on an album? That depends on why you ask:
 *
 * - `playingOrder`: what listeners find on it, for the apps. `songsToPlay` leaves out the tracks of other artists.
 * - `announcedTracks`: the same before the release.
 * - `tracksStillOn`: what the player can work with, before the release and afterwards, such as for a campaign.
 * - `projectAllTracks`: its whole list, with what was taken down. Every total adds it up. A deluxe edition has only its
 *   new tracks there.
 * - `getDeluxeSongs`: the same with the original album before them.
 * - `ownSongsOf`: the songs that belong to it, to change them or to honour the album for them.
 */

/** A row of a track list, for tracks by any artist. It is a copy: to change a song, change `song`. */
export interface TrackRow
  extends Pick<
    Song,
    | 'title'
    | 'artist'
    | 'quality'
    | 'genre'
    | 'coverArt'
    | 'streams'
    | 'weeklyStreams'
    | 'earnings'
    | 'mateApprovalStatus'
  > {
  /** The position on this album, from 1. */
  trackNumber: number;
  status: Song['status'];
  explicit: boolean;
  /** Null for tracks by other artists of the label, which aren't songs of the career. */
  song: Song | null;
  /** A track by another artist of the label. */
  _roster: boolean;
  /** The song belongs to another release and is only listed here. */
  isReference: boolean;
  /** A track by another artist, with the player on it. */
  isJoint: boolean;
  /** The picture of the artist, for tracks by others. */
  img?: string;
}

/** The songs that belong to the album, released or not. Those that a compilation only lists belong elsewhere. */
export const ownSongsOf = ({ id }: Pick<Project, 'id'>): Song[] =>
  state.songs.filter(({ project }) => project !== null && sameId(project, id));

export type SongsOf = (album: Project) => readonly Song[];

/** Pass this to the functions below if you ask about many albums: it goes through all songs only once. */
export function quickSongsOf(): SongsOf {
  const songs = songsByAlbum();
  return ({ id }) => songs.get(String(id)) ?? [];
}

/** The complete track list of an album. Pass `own` to include only some of its own songs, such as released ones. */
export function projectAllTracks(project: Project, own: readonly Song[] = ownSongsOf(project)): TrackRow[] {
  const order = new Map(project.songs.map((id, place) => [String(id), place]));
  const known = new Set(own.map(({ id }) => String(id)));
  const listed = isCompilation(project) ? project.songs.filter((id) => !known.has(String(id))) : [];
  const references = new Set(listed.map(songWith).filter((song) => song !== undefined));
  const place = ({ id }: Song) => order.get(String(id)) ?? Number.POSITIVE_INFINITY;
  const number = ({ trackNumber }: Song) => trackNumber ?? Number.POSITIVE_INFINITY;
  const songs = [...own, ...references].sort(
    (one, other) => compare(place(one), place(other)) || compare(number(one), number(other)),
  );
  return [
    ...songs.map((song, index) => rowOf(song, index + 1, references.has(song))),
    ...rosterRows(project, songs.length),
  ];
}

/** The same for all albums that are or were out. */
export function tracksByAlbum(): ReadonlyMap<Project, TrackRow[]> {
  const songsOf = quickSongsOf();
  return new Map(
    state.projects.filter(wasReleased).map((album) => [album, projectAllTracks(album, songsOf(album))]),
  );
}

/** Subtracting doesn't work here, because the numbers may be infinite. */
const compare = (one: number, other: number): number => (one < other ? -1 : one > other ? 1 : 0);

export function rowOf(song: Song, trackNumber: number, isReference: boolean): TrackRow {
  const { title, artist, quality, genre, coverArt, streams, weeklyStreams, earnings, status, explicit } =
    song;
  return {
    title,
    artist,
    quality,
    genre,
    coverArt,
    streams,
    weeklyStreams,
    earnings,
    status,
    mateApprovalStatus: song.mateApprovalStatus,
    explicit: Boolean(explicit),
    trackNumber,
    song,
    _roster: false,
    isReference,
    isJoint: false,
  };
}

function rosterRows({ labelTracks, status, explicit, genre, coverArt }: Project, after: number): TrackRow[] {
  return labelTracks.map(
    ({ title, artist, quality, streams, weeklyStreams, earnings, img, kind }, index) => ({
      title,
      artist,
      quality,
      genre,
      coverArt,
      streams,
      weeklyStreams,
      earnings: earnings ?? 0,
      status,
      explicit: Boolean(explicit),
      trackNumber: after + index + 1,
      song: null,
      _roster: true,
      isReference: false,
      isJoint: kind === 'joint',
      img,
    }),
  );
}

/** The track list without what was taken down or given up: all of these tracks are out or can still come out. */
export const tracksStillOn = (project: Project): TrackRow[] =>
  projectAllTracks(project).filter((row) => !isGone(row));

export const projectTrackTotal = (project: Project): number => tracksStillOn(project).length;

/** The original album of a deluxe edition, unless it has been deleted. */
const extendedBy = ({ isDeluxe, parentId }: Project): Project | undefined =>
  isDeluxe && parentId !== undefined ? projectWith(parentId) : undefined;

/** The tracks of a deluxe edition in playing order: first the original album, then the new ones. */
export function getDeluxeSongs(
  project: Project,
  songsOf: SongsOf = ownSongsOf,
): (TrackRow & { isOriginal: boolean })[] {
  const bonus = projectAllTracks(project, songsOf(project)).filter(({ song }) => song);
  const parent = extendedBy(project);
  const originals = parent
    ? projectAllTracks(parent, songsOf(parent)).filter(({ song }) => song)
    : project.isDeluxe
      ? formerTracks(project)
      : [];
  return [...originals, ...bonus].map((row, index) => ({
    ...row,
    isOriginal: index < originals.length,
    trackNumber: index + 1,
  }));
}

/**
 * What listeners find on an album that is out, in playing order and with all guests: on a deluxe edition the original
 * tracks come first.
 * Leaves out what was taken down, and songs that are only on vinyl.
 */
export function playingOrder(project: Project, songsOf: SongsOf = ownSongsOf): TrackRow[] {
  return withOriginals(project, songsOf)
    .filter((row) => isReleased(row.song ?? row))
    .map((row, index) => ({
      ...row,
      artist: row.song ? songArtists(row.song) : row.artist,
      trackNumber: index + 1,
    }));
}

/** What listeners will find on an album when it comes out, in playing order. */
export const announcedTracks = (project: Project): TrackRow[] =>
  withOriginals(project)
    .filter((row) => !isGone(row))
    .map((row, index) => ({ ...row, trackNumber: index + 1 }));

/**
 * The same as `getDeluxeSongs`, followed by the album's own tracks by other artists: a deluxe edition doesn't take those
 * of the original over. Number them again after leaving some of them out.
 */
const withOriginals = (project: Project, songsOf: SongsOf = ownSongsOf): TrackRow[] => [
  ...getDeluxeSongs(project, songsOf),
  ...rosterRows(project, 0),
];

/** The player's songs in playing order, for services that don't have the tracks of other artists. */
export const songsToPlay = (album: Project): Song[] => playingOrder(album).flatMap(({ song }) => song ?? []);

/** The songs of the original album, in case that has been deleted. */
const formerTracks = ({ originalSongIds = [] }: Project): TrackRow[] =>
  originalSongIds
    .map(songWith)
    .filter((song) => song !== undefined)
    .map((song, index) => rowOf(song, index + 1, true));
