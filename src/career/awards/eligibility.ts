import { state } from '../../core/state';
import { names } from '../../data/names';
import type { AwardCategory } from './award-shows.data';
import { _awardIsNewArtist, type Contender } from './contender';

/** Words in the name of an artist category, with the genres that they stand for. */
const GENRES_BY_WORD: readonly (readonly [word: RegExp, genres: readonly string[]])[] = [
  [/r&b/i, ['R&B']],
  [/afro/i, ['Afrobeats', 'Afropop']],
  [/hip-hop|rap/i, ['Hip-Hop', 'Rap', 'Trap', 'Drill']],
  [/country/i, ['Country']],
  [/rock/i, ['Rock', 'Alternative', 'Indie']],
  [/latin/i, ['Latin', 'Reggaeton']],
  [/electronic|dance/i, ['Electronic', 'Dance', 'EDM']],
  [/pop/i, ['Pop']],
  [/gospel/i, ['Gospel']],
];

const genresInName = (name: string): readonly string[] =>
  GENRES_BY_WORD.flatMap(([word, found]) => (word.test(name) ? found : []));

/** The genres that a category accepts. Empty for all. */
function genresWanted({ type, name, genres = [] }: AwardCategory): readonly string[] {
  if (type !== 'artist' || genres.length > 0) return genres;
  return genresInName(name);
}

/** Makes genres comparable: "Afro-Pop" and "Afropop" are the same. */
const plain = (genre: string): string => genre.replace(/[\s-]/g, '').toLowerCase();

/** A "K-Pop" song fits a category for Pop, but a Pop song doesn't fit one for K-Pop. */
function fitsGenre(wanted: readonly string[], genre: string): boolean {
  const own = plain(genre);
  return wanted.map(plain).some((each) => own.includes(each));
}

/**
 * The genres that a category is named for, even if it accepts others. Empty for general ones such as "Song of the
 * Year".
 */
export const genresMeant = ({ name, genres = [] }: Pick<AwardCategory, 'name' | 'genres'>) =>
  genres.length > 0 ? genres : genresInName(name);

/** Where a shortlist looks next if too few artists play the genre of a category. */
const NEAR: Readonly<Record<string, readonly string[]>> = {
  'R&B': names`Neo-Soul, Soul, Funk`,
  'Hip-Hop': names`UK Rap, Grime, Trap, Drill`,
  Afrobeats: names`Afro-Fusion, Amapiano, Alté`,
  Trap: names`Hip-Hop, UK Rap, Grime`,
  Country: names`Folk, Folk Pop, Rock`,
  Rock: names`Punk, Pop Punk, Metal`,
  Latin: names`Reggaeton, Bachata, Salsa`,
  Electronic: names`House, Deep House, Techno, Trance, Drum and Bass, Dubstep, UK Garage`,
  Gospel: names`Soul, Neo-Soul, R&B`,
};

export const genresNear = (category: Pick<AwardCategory, 'name' | 'genres'>): string[] =>
  genresMeant(category).flatMap((genre) => NEAR[genre] ?? []);

/**
 * Whether a work really belongs to the category's genre. Stricter than the rules for entries: "Dancehall" isn't Dance.
 */
export function isOfGenre(category: Pick<AwardCategory, 'name' | 'genres'>, genre = ''): boolean {
  const meant = genresMeant(category).map(plain);
  const said = [genre, ...genre.split(/[\s-]/)].map(plain);
  return meant.length === 0 || said.some((each) => meant.includes(each));
}

/** Newcomers have categories of their own. */
export const isForNewcomers = ({ type, name }: Pick<AwardCategory, 'type' | 'name'>): boolean =>
  type === 'artist' && /\bnew\b|newcomer|breakthrough|push/i.test(name);

/** Whether the player was honoured as a newcomer in an earlier year. Nobody is new twice. */
const wonAsNewcomer = (year: number): boolean =>
  state.myAwards.some(
    (win) => Number(win.year) < year && isForNewcomers({ type: 'artist', name: win.category }),
  );

/** The spellings of the player's sex in older careers. Without one, all categories are open. */
const SEXES = { Male: ['male', 'man', 'boy', ''], Female: ['female', 'woman', 'girl', ''] };

/** Whether this contender can be entered in the category. The season has been checked before. */
export function _awardCategoryEligible(category: AwardCategory, contender: Contender, year: number): boolean {
  const { type, name, gender } = category;
  if (type !== contender.type) return false;
  const wanted = genresWanted(category);
  if (wanted.length > 0 && !contender.genres.some((genre) => fitsGenre(wanted, genre))) return false;
  if (type === 'artist') {
    if (gender && !SEXES[gender].includes(`${state.sex ?? ''}`.toLowerCase())) return false;
    return !isForNewcomers(category) || (_awardIsNewArtist(year) && !wonAsNewcomer(year));
  }
  if (type === 'song' && /collab/i.test(name)) return contender.hasGuests;
  return !(type === 'song' && /solo/i.test(name) && contender.hasGuests);
}

/**
 * The number of fans that an artist needs for an artist category. Songs need none. This only matters when entering: a
 * nomination stays valid.
 */
export function fansWanted(category: AwardCategory): number {
  if (category.type !== 'artist') return 0;
  return isForNewcomers(category) ? 2_500 : 25_000;
}

export const canEnter = (category: AwardCategory, contender: Contender, year: number): boolean =>
  state.fans >= fansWanted(category) && _awardCategoryEligible(category, contender, year);
