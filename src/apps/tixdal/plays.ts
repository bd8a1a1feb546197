import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { songsByAlbum } from '../../sim/model/album-songs';
import { tixdalPlays } from './royalties';

const TOP = 6;

export interface AlbumOnTixdal {
  album: Project;
  plays: number;
}

/** Everything on the player's artist page. */
export function artistFacts() {
  const { songs, projects } = state;
  const out = songs.filter(isReleased);
  const onAlbum = songsByAlbum();
  const albums = projects.filter(isReleased).map((album): AlbumOnTixdal => {
    const own = (onAlbum.get(String(album.id)) ?? []).filter(({ project }) => project === album.id);
    return { album, plays: own.reduce((sum, song) => sum + tixdalPlays(song), 0) };
  });
  const streams = songs.reduce((sum, song) => sum + song.streams, 0);
  return {
    streams,
    /** An estimate from all streams, as Tixdal tells it to the public. */
    onTixdal: Math.floor(streams / 10),
    top: out.toSorted((one, other) => other.weeklyStreams - one.weeklyStreams).slice(0, TOP),
    topAlbum: albums.reduce<AlbumOnTixdal | undefined>(
      (most, each) => (most && most.plays >= each.plays ? most : each),
      undefined,
    ),
    albums,
    singles: out.filter(({ project }) => project === null),
    released: out.length,
  };
}

/** Other songs of the player, for people who liked this one. */
export const suggestedAfter = (song: Song): Song[] =>
  state.songs.filter((other) => other !== song && isReleased(other)).slice(0, 3);
