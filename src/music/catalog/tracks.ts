import { sameId } from '../../core/ids';
import { isGone } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { isCompilation } from '../../sim/model/album-songs';
import { projectWith, songWith } from './find';

/** A line of a track list, whoever the track belongs to. It is made for reading: to change a song, change `song`. */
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
  /** Its place on this album, from 1. */
  trackNumber: number;
  status: Song['status'];
  explicit: boolean;
  /** Null for a track of the label's other artists, which is no song of the career. */
  song: Song | null;
  /** It belongs to another release, and this compilation only lists it. */
  isReference: boolean;
  /** The player is on another artist's track. */
  isJoint: boolean;
}

/** The songs that belong to it. A compilation may list others, a label album has tracks of other artists. */
export const ownSongsOf = ({ id }: Pick<Project, 'id'>): Song[] =>
  state.songs.filter(({ project }) => project !== null && sameId(project, id));

/**
 * The track list of an album, as every screen shows it. `own` narrows the songs that belong to it, such as to those
 * that are out.
 */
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

/** Two endless numbers are equal; their difference is none. */
const compare = (one: number, other: number): number => (one < other ? -1 : one > other ? 1 : 0);

function rowOf(song: Song, trackNumber: number, isReference: boolean): TrackRow {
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
    isReference,
    isJoint: false,
  };
}

function rosterRows({ labelTracks, status, explicit, genre, coverArt }: Project, after: number): TrackRow[] {
  return labelTracks.map(({ title, artist, quality, streams, weeklyStreams, img, kind }, index) => ({
    title,
    artist,
    quality,
    genre,
    coverArt: img || coverArt,
    streams,
    weeklyStreams,
    earnings: 0,
    status,
    explicit: Boolean(explicit),
    trackNumber: after + index + 1,
    song: null,
    isReference: false,
    isJoint: kind === 'joint',
  }));
}

/** Those that people can hear, or will. What was taken down or given up is listed, and counts for nothing. */
export const tracksToHear = (project: Project): TrackRow[] =>
  projectAllTracks(project).filter((row) => !isGone(row));

export const projectTrackTotal = (project: Project): number => tracksToHear(project).length;

/** A deluxe edition as it is listened to: the album it extends, then what is new. */
export function getDeluxeSongs(project: Project): (TrackRow & { isOriginal: boolean })[] {
  const bonus = projectAllTracks(project).filter(({ song }) => song);
  const parent =
    project.isDeluxe && project.parentId !== undefined ? projectWith(project.parentId) : undefined;
  const originals = parent
    ? projectAllTracks(parent).filter(({ song }) => song)
    : project.isDeluxe
      ? formerTracks(project)
      : [];
  return [
    ...originals.map((row) => ({ ...row, isOriginal: true })),
    ...bonus.map((row) => ({ ...row, isOriginal: false })),
  ].map((row, index) => ({ ...row, trackNumber: index + 1 }));
}

/** The album is gone, its songs are not. */
const formerTracks = ({ originalSongIds = [] }: Project): TrackRow[] =>
  originalSongIds
    .map(songWith)
    .filter((song) => song !== undefined)
    .map((song, index) => rowOf(song, index + 1, true));
