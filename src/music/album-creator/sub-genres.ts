/*
 * Sorts the sub-genre groups for an album's genre, and finds the group that a sub-genre belongs
 * to.
 */
import { SUB_GENRES, type SubGenreGroup } from './genres.data';

/** Groups close to the album's genre come first. */
export function subGenreGroups(genre: string): SubGenreGroup[] {
  const wanted = genre.toLowerCase();
  // Upper and lower case don't matter here, whereas `groupOf` needs the exact spelling.
  const isClose = ({ name, subGenres }: SubGenreGroup) =>
    [name, ...subGenres].some((each) => each.toLowerCase() === wanted);
  return [...SUB_GENRES.filter(isClose), ...SUB_GENRES.filter((group) => !isClose(group))];
}

export const groupOf = (subGenre: string): string | undefined =>
  SUB_GENRES.find(({ subGenres }) => subGenres.includes(subGenre))?.name;
