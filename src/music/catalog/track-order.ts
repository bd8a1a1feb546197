import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { isCompilation } from '../../sim/model/album-songs';

/** All songs by id and by album. Build it once if you handle many albums. */
interface Shelf {
  songs: ReadonlyMap<string, Song>;
  albums: ReadonlyMap<string, readonly Song[]>;
}

function shelve(): Shelf {
  const albums = new Map<string, Song[]>();
  for (const song of state.songs) {
    if (song.project === null) continue;
    const key = String(song.project);
    albums.set(key, [...(albums.get(key) ?? []), song]);
  }
  return { songs: new Map(state.songs.map((song) => [String(song.id), song])), albums };
}

/**
 * Repairs the track order of an album, in its list and in the numbers of its songs. Songs that name this album but are
 * missing in its list are added at the end. Returns the number of tracks. If there are none, the list stays as it was.
 */
export function mogulRepairProjectTracks(project: Project, { songs, albums } = shelve()): number {
  const ids = project.songs.length > 0 ? project.songs : (project.mogulTrackIds ?? []);
  const listed = ids.map((id) => songs.get(String(id))).filter((song) => song !== undefined);
  const tracks = [...new Set([...listed, ...(albums.get(String(project.id)) ?? [])])];
  if (tracks.length === 0) return 0;
  project.songs = tracks.map(({ id }) => id);
  if (project.mogulTrackIds) project.mogulTrackIds = [...project.songs];
  // Songs in a compilation keep the album, number and cover of their own release, unless they were made for it.
  if (isCompilation(project) && !project.mogulBatchId) return tracks.length;
  for (const [index, song] of tracks.entries()) {
    song.project = project.id;
    song.trackNumber = index + 1;
    song.coverArt ||= project.coverArt;
  }
  return tracks.length;
}

export function repairTrackLists(): void {
  const shelf = shelve();
  for (const project of state.projects) mogulRepairProjectTracks(project, shelf);
}
