import { finder, sameId } from '../../core/ids';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { isCompilation, ownSongsByAlbum } from '../../sim/model/album-songs';
import { songWith } from './find';
import { ownSongsOf, type SongsOf } from './tracks';

/** Where songs are looked up. */
interface Shelf {
  songWith: (id: number | string) => Song | undefined;
  songsOf: SongsOf;
}

/** All songs by id and by album, for those who handle many albums. */
function shelve(): Shelf {
  const albums = ownSongsByAlbum();
  return { songWith: finder(state.songs), songsOf: ({ id }) => albums.get(String(id)) ?? [] };
}

/**
 * Repairs the track order of an album, in its list and in the numbers of its songs. Songs that name this album but are
 * missing in its list are added at the end. Returns the number of tracks. If there are none, the list stays as it was.
 */
export function mogulRepairProjectTracks(
  project: Project,
  shelf: Shelf = { songWith, songsOf: ownSongsOf },
): number {
  const ids = project.songs.length > 0 ? project.songs : (project.mogulTrackIds ?? []);
  const listed = ids.map(shelf.songWith).filter((song) => song !== undefined);
  const tracks = [...new Set([...listed, ...shelf.songsOf(project)])];
  if (tracks.length === 0) return 0;
  project.songs = tracks.map(({ id }) => id);
  if (project.mogulTrackIds) project.mogulTrackIds = [...project.songs];
  // Songs that a compilation only lists keep the album, number and cover of their own release.
  const listsOthers = isCompilation(project) && !project.mogulBatchId;
  for (const [index, song] of tracks.entries()) {
    if (listsOthers && !sameId(song.project, project.id)) continue;
    song.project = project.id;
    song.trackNumber = index + 1;
    song.coverArt ||= project.coverArt;
  }
  return tracks.length;
}

/** Takes songs with these ids off an album. Otherwise the repair would give them back to it. */
export function takeOffAlbum(album: Project, ids: ReadonlySet<string>): void {
  const isLeft = (id: number) => !ids.has(String(id));
  album.songs = album.songs.filter(isLeft);
  if (album.mogulTrackIds) album.mogulTrackIds = album.mogulTrackIds.filter(isLeft);
  if (ids.has(String(album.leadSingleId))) album.leadSingleId = null;
  if (ids.has(String(album.focusTrackId))) album.focusTrackId = null;
}

export function repairTrackLists(): void {
  const shelf = shelve();
  for (const project of state.projects) mogulRepairProjectTracks(project, shelf);
}
