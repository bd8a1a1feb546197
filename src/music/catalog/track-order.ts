import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { isCompilation } from '../../sim/model/album-songs';

/** Every song at hand by its id and by its album, for work on many albums. */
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
 * Writes the track order of an album down: in its list, and as the numbers of its songs. Songs that point to it without
 * standing in the list join it at the end. Answers how many it found; with none, the list stays.
 */
export function mogulRepairProjectTracks(project: Project, { songs, albums } = shelve()): number {
  const listed = project.songs.map((id) => songs.get(String(id))).filter((song) => song !== undefined);
  const tracks = [...new Set([...listed, ...(albums.get(String(project.id)) ?? [])])];
  if (tracks.length === 0) return 0;
  project.songs = tracks.map(({ id }) => id);
  // What a compilation lists keeps its album, its number and its cover.
  if (isCompilation(project)) return tracks.length;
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
