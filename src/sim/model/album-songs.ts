import { sameId } from '../../core/ids';
import type { Career } from '../../core/record/career';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

type Works = Pick<Career, 'songs' | 'projects'>;

/** Some of its songs, or all of them, stay on the releases that they came from. */
export const isCompilation = ({ isCompilation, type }: Pick<Project, 'isCompilation' | 'type'>): boolean =>
  isCompilation === true || onlyLists({ type });

/** It takes no song from its release, also none that is on no album. */
export const onlyLists = ({ type }: Pick<Project, 'type'>): boolean => /compilation/i.test(type);

/**
 * What can be heard on every album, by its id as text: the songs that call it theirs, and those of other releases that a
 * compilation lists. One pass for whoever looks at many albums.
 */
export function songsByAlbum({ songs, projects }: Works = state): Map<string, Song[]> {
  const albums = new Map<string, Song[]>();
  for (const song of songs) {
    if (song.project === null) continue;
    const key = String(song.project);
    const known = albums.get(key);
    if (known) known.push(song);
    else albums.set(key, [song]);
  }
  const compilations = projects.filter(isCompilation);
  if (compilations.length === 0) return albums;
  const known = new Map(songs.map((song) => [String(song.id), song]));
  for (const { id, songs: listed } of compilations) {
    const own = albums.get(String(id)) ?? [];
    const found = listed.map((song) => known.get(String(song))).filter((song) => song !== undefined);
    albums.set(String(id), [...new Set([...own, ...found])]);
  }
  return albums;
}

/** The same for a single album. */
export function songsOnAlbum(id: number | string): Song[] {
  const { songs, projects } = state;
  const own = songs.filter(({ project }) => project !== null && sameId(project, id));
  const album = projects.find((each) => sameId(each.id, id));
  if (!album || !isCompilation(album)) return own;
  const listed = album.songs.flatMap((song) => songs.find((each) => sameId(each.id, song)) ?? []);
  return [...new Set([...own, ...listed])];
}

/** The same for whatever is sold by it: of all collections that have a song, people want the newest. */
export function songsSoldOn(works: Works = state): Map<string, Song[]> {
  const albums = songsByAlbum(works);
  const taken = new Set<Song>();
  const newestFirst = works.projects
    .filter((album) => isReleased(album) && isCompilation(album))
    .sort((one, other) => releaseWeekOf(other) - releaseWeekOf(one));
  for (const { id } of newestFirst) {
    const songs = (albums.get(String(id)) ?? []).filter(
      (song) => String(song.project) === String(id) || !taken.has(song),
    );
    for (const song of songs) taken.add(song);
    albums.set(String(id), songs);
  }
  return albums;
}
