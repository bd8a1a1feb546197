import { bothForms } from '../../core/ids';
import type { Career } from '../../core/record/career';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

type Works = Pick<Career, 'songs' | 'projects'>;

/** Some or all songs of such an album also stay on the releases they come from. */
export const isCompilation = ({ isCompilation, type }: Pick<Project, 'isCompilation' | 'type'>): boolean =>
  isCompilation === true || onlyLists({ type });

/** The album never takes a song away from another release, nor one that is on no album. */
export const onlyLists = ({ type }: Pick<Project, 'type'>): boolean => /compilation/i.test(type);

/** The album also holds tracks that aren't its own songs, so its list has to be put together first. */
export const hasOthers = (
  album: Pick<Project, 'isDeluxe' | 'labelTracks' | 'isCompilation' | 'type'>,
): boolean => Boolean(album.isDeluxe) || isCompilation(album) || album.labelTracks.length > 0;

/**
 * The songs on each album, by the album's id as text: its own, and those of other releases that a compilation lists.
 * It goes through all songs once.
 */
export function songsByAlbum({ songs, projects }: Works = state): Map<string, Song[]> {
  const albums = new Map<string, Song[]>();
  // Writes the id of each album as text only once, and not for each song.
  const lists = new Map<unknown, Song[]>();
  for (const song of songs) {
    if (song.project === null) continue;
    let list = lists.get(song.project);
    if (!list) {
      const key = String(song.project);
      list = albums.get(key) ?? [];
      albums.set(key, list);
      lists.set(song.project, list);
    }
    list.push(song);
  }
  const compilations = projects.filter(isCompilation);
  if (compilations.length === 0) return albums;
  const wanted = new Set<unknown>(compilations.flatMap((album) => album.songs.flatMap(bothForms)));
  const known = new Map(songs.filter(({ id }) => wanted.has(id)).map((song) => [String(song.id), song]));
  for (const { id, songs: listed } of compilations) {
    const own = albums.get(String(id)) ?? [];
    const found = listed.map((song) => known.get(String(song))).filter((song) => song !== undefined);
    albums.set(String(id), [...new Set([...own, ...found])]);
  }
  return albums;
}

/**
 * The songs that belong to each album, by its id as text. What a compilation lists counts for the album it comes from, so
 * a compilation doesn't outdo all others.
 */
export const ownSongsByAlbum = (songs: Song[] = state.songs): Map<string, Song[]> =>
  songsByAlbum({ songs, projects: [] });
