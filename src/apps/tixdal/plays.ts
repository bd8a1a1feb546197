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

/**
 * The plays of everything that can be heard on each album. `ownPlays` leaves out songs of other releases, with which a
 * compilation or a deluxe edition would always be ahead.
 */
function albumsWithPlays(albums: readonly Project[]): (AlbumOnTixdal & { ownPlays: number })[] {
  const songs = songsByAlbum();
  const on = (id: unknown) => (songs.get(String(id)) ?? []).filter(isReleased);
  const playsOf = (tracks: readonly Parameters<typeof tixdalPlays>[0][]) =>
    tracks.reduce((sum, track) => sum + tixdalPlays(track), 0);
  return albums.map((album) => {
    const { id, isDeluxe, parentId, labelTracks } = album;
    const listed = on(id);
    return {
      album,
      plays: playsOf([...(isDeluxe ? on(parentId) : []), ...listed, ...labelTracks]),
      ownPlays: playsOf(listed.filter(({ project }) => project === id)),
    };
  });
}

/** Everything on the player's artist page. */
export function artistFacts() {
  const { songs, projects } = state;
  const out = songs.filter(isReleased);
  const albums = albumsWithPlays(projects.filter(isReleased));
  const streams = songs.reduce((sum, song) => sum + song.streams, 0);
  return {
    streams,
    onTixdal: songs.reduce((sum, song) => sum + tixdalPlays(song), 0),
    top: out.toSorted((one, other) => other.weeklyStreams - one.weeklyStreams).slice(0, TOP),
    topAlbum: albums.reduce<(typeof albums)[number] | undefined>(
      (most, each) => (most && most.ownPlays >= each.ownPlays ? most : each),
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
