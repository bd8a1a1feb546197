import { sumOf } from '../../core/numbers';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { ownSongsByAlbum } from '../../sim/model/album-songs';
import { tixdalPlays } from './royalties';

const TOP = 6;

export interface AlbumOnTixdal {
  album: Project;
  plays: number;
}

/** The plays of all songs that belong to each album. */
function albumsWithPlays(): AlbumOnTixdal[] {
  const songs = ownSongsByAlbum();
  return state.projects.filter(isReleased).map((album) => ({
    album,
    plays: sumOf(songs.get(String(album.id)) ?? [], tixdalPlays),
  }));
}

/** Everything on the player's artist page. */
export function artistFacts() {
  const { songs } = state;
  const out = releasedSongs();
  const albums = albumsWithPlays();
  const streams = sumOf(songs, (song) => song.streams);
  return {
    streams,
    /** A tenth of all streams of the career, whatever the songs have been counted here. */
    onTixdal: Math.floor(streams / 10),
    top: out.toSorted((one, other) => other.weeklyStreams - one.weeklyStreams).slice(0, TOP),
    topAlbum: albums.reduce<AlbumOnTixdal | undefined>(
      (most, each) => (most && most.plays >= each.plays ? most : each),
      undefined,
    ),
    albums,
    singles: out.filter(({ project }) => !project),
    released: out.length,
  };
}

/** Other songs of the player, also some that aren't out yet. */
export const suggestedAfter = (song: Song): Song[] =>
  state.songs.filter((other) => other !== song).slice(0, 3);
