/*
 * Holds the genres, moods and sub-genres an album can have, and sorts the sub-genre groups so that
 * those matching the album's genre lead.
 */
import { isSameGenre } from '../../data/genres';
import { names } from '../../data/names';

/** For each genre of an album: the genres of songs that also fit it. Albums of other genres only fit their own. */
export const GENRE_FAMILIES: Readonly<Record<string, readonly string[]>> = {
  'hip-hop': ['hip-hop', 'rap', 'trap', 'drill'],
  'r&b': ['r&b', 'soul', 'neo-soul'],
  afrobeats: ['afrobeats', 'afrobeat', 'afropop', 'amapiano'],
  pop: ['pop', 'dance-pop', 'synthpop'],
  rock: ['rock', 'alternative', 'indie'],
  electronic: ['electronic', 'edm', 'dance'],
};

export const ALBUM_GENRES = names`
  Pop, Hip-Hop, R&B, Afrobeat, Afrobeats, Rock, Electronic, Jazz, Soul, Country, Latin, Drill, Dancehall, Gospel`;

export const ALBUM_MOODS = names`
  Dark, Euphoric, Nostalgic, Aggressive, Melancholic, Triumphant, Introspective, Party, Spiritual, Cinematic`;

interface SubGenreGroup {
  name: string;
  subGenres: readonly string[];
}

/**
 * The order here is the order on screen within the close and the other groups.
 */
export const SUB_GENRES: readonly SubGenreGroup[] = [
  {
    name: 'Hip-Hop',
    subGenres: names`
      Drill, Trap, Boom Bap, Conscious Hip-Hop, Gangsta Rap, Melodic Rap, Emo Rap, Mumble Rap`,
  },
  { name: 'Afrobeats', subGenres: names`Afro Drill, Afro Swing, Afrobeats, Amapiano, Afro House` },
  { name: 'Caribbean', subGenres: names`Dancehall, Reggae, Reggaeton` },
  { name: 'R&B', subGenres: names`R&B, Alternative R&B, Soul, Neo Soul` },
  { name: 'Pop', subGenres: names`Pop, Synth-pop, Hyperpop, Indie Pop` },
  { name: 'Electronic', subGenres: names`House, Deep House, EDM, Techno, UK Garage, Jersey Club` },
];

/** Groups close to the album's genre come first. */
export function subGenreGroups(genre: string): SubGenreGroup[] {
  // The group's own name counts too, so "Hip Hop" finds its group although no sub-genre has just
  // that name.
  const isClose = ({ name, subGenres }: SubGenreGroup) =>
    [name, ...subGenres].some((each) => isSameGenre(each, genre));
  // Two opposite filters keep every group exactly once. For a genre that matches none, the list
  // stays as it is.
  return [...SUB_GENRES.filter(isClose), ...SUB_GENRES.filter((group) => !isClose(group))];
}

/**
 * Compares the exact text, unlike `subGenreGroups`, and gives undefined for a sub-genre that isn't
 * listed. "Trap" gives "Hip-Hop".
 */
export const groupOf = (subGenre: string): string | undefined =>
  SUB_GENRES.find(({ subGenres }) => subGenres.includes(subGenre))?.name;
