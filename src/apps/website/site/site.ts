import { sameId } from '../../../core/ids';
import { count, sumOf } from '../../../core/numbers';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';
import { listenersOrEstimate } from '../../../sim/model/monthly-listeners';
import { lookOf } from '../looks';

/** Everything that the site shows. It is read from the career each time, so it is always up to date. */
export function siteNow() {
  const { artistWebsite: record, name, genre, label, merch, videos } = state;
  const songs = releasedSongs();
  return {
    ...lookOf(record),
    record,
    name: name || 'Artist Name',
    genre: genre || 'Music Artist',
    domain: record.customDomain || defaultDomain(),
    songs,
    albums: state.projects.filter(isReleased),
    merch: merch.filter(({ hidden }) => !hidden),
    videos,
    streams: sumOf(songs, (song) => count(song.streams)),
    listeners: listenersOrEstimate(),
    labelName: label.signed ? label.name : 'Independent',
    /** The contract with it. Null for an independent artist. */
    label: label.signed ? label : null,
  };
}

export type Site = ReturnType<typeof siteNow>;

export const defaultDomain = (): string =>
  `${(state.name || 'Artist Name').toLowerCase().replace(/\s+/g, '')}.music`;

const TOP_SONGS = 8;

/** The most streamed songs. Those with equal streams keep their order. */
export const topSongs = ({ songs }: Site): Song[] =>
  [...songs].sort((one, other) => count(other.streams) - count(one.streams)).slice(0, TOP_SONGS);

const SHOWN_ALBUMS = 6;

interface SiteAlbum {
  album: Project;
  /** Those that can be heard. */
  tracks: number;
  streams: number;
}

/** The newest albums. */
export const newestAlbums = ({ albums, songs }: Site): SiteAlbum[] =>
  albums.slice(0, SHOWN_ALBUMS).map((album) => {
    const tracks = songs.filter(({ project }) => sameId(project, album.id));
    return {
      album,
      tracks: tracks.length,
      streams: sumOf(tracks, (track) => count(track.streams)),
    };
  });

/** The skills of the artist. Careers may hold the level in the studio twice, under two names. */
export const siteSkills = (): [name: string, level: number][] =>
  Object.entries(state.skills)
    .filter(([name]) => name !== 'production' || state.skills.producing === undefined)
    .map(([name, level]) => [name, count(level)]);
