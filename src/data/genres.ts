import { names } from './names';

/**
 * All genres. Don't add one or change their order: invented artists choose theirs by its place and the length of the list, so
 * hundreds would suddenly play something else, also in careers that have begun.
 */
export const MASTER_GENRES = names`
  Hip-Hop, Pop, R&B, Electronic, Latin, Rock, Trap, Drill, Afrobeats, Alternative, Indie, Jazz, Amapiano,
  Afro-Pop, Afro-Fusion, Alté, Dancehall, Reggae, Reggaeton, Latin Pop, Bachata, Salsa, K-Pop, J-Pop, Country,
  Country Pop, Folk, Folk Pop, Soul, Neo-Soul, Funk, Disco, House, Deep House, Techno, Trance, Drum and Bass,
  Dubstep, UK Garage, Grime, UK Rap, Punk, Pop Punk, Metal, Gospel, Classical, Orchestral, Ambient, Lo-fi,
  Hyperpop, Jersey Club`;

/**
 * A genre without capitals, blanks and hyphens. Careers begin as "Hip Hop" or "Hip-Hop", and labels ask for "Afropop"
 * where songs are "Afro-Pop". What is stored keeps its spelling, so compare genres only with these functions.
 */
export const lettersOf = (genre: string): string => genre.toLowerCase().replace(/[\s-]/g, '');

const NAMES = new Map(MASTER_GENRES.map((name) => [lettersOf(name), name])).set('alt', 'Alternative');

/** The genre as `MASTER_GENRES` writes it. Others stay as they are. */
export const usualGenre = (genre: string): string => NAMES.get(lettersOf(genre)) ?? genre;

export const isSameGenre = (one: string, other: string): boolean =>
  lettersOf(usualGenre(one)) === lettersOf(usualGenre(other));
