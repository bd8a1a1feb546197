import { state } from '../../core/state';
import type { AwardCategory } from './award-shows.data';
import { _awardIsNewArtist, type Contender } from './contender';

/** What the name of an artist category says of the music it is for. */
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

/** One of them has to fit. None are asked for where the list is empty. */
function genresWanted({ type, name, genres = [] }: AwardCategory): readonly string[] {
  if (type !== 'artist' || genres.length > 0) return genres;
  return genresInName(name);
}

/** "Afro-Pop" and "Afropop" are one. */
const plain = (genre: string): string => genre.replace(/[\s-]/g, '').toLowerCase();

/** "K-Pop" is Pop, and Pop is no K-Pop. */
export function _awardGenreMatches(wanted: readonly string[], genre: string): boolean {
  const own = plain(genre);
  return wanted.map(plain).some((each) => own.includes(each));
}

/** What a category is about, also where it takes everybody: the genres of its works, and none for the award of a year. */
export const genresMeant = ({ name, genres = [] }: Pick<AwardCategory, 'name' | 'genres'>) =>
  genres.length > 0 ? genres : genresInName(name);

/** The rules let in whoever comes near. This is for those whom a category is meant for: "Dancehall" is no Dance. */
export function isOfGenre(category: Pick<AwardCategory, 'name' | 'genres'>, genre = ''): boolean {
  const meant = genresMeant(category).map(plain);
  const said = [genre, ...genre.split(/[\s-]/)].map(plain);
  return meant.length === 0 || said.some((each) => meant.includes(each));
}

/** Newcomers are honoured among themselves. */
export const isForNewcomers = ({ type, name }: Pick<AwardCategory, 'type' | 'name'>): boolean =>
  type === 'artist' && /\bnew\b|newcomer|breakthrough|push/i.test(name);

/** How careers of all times have written it. Whoever said nothing is welcome everywhere. */
const SEXES = { Male: ['male', 'man', 'boy', ''], Female: ['female', 'woman', 'girl', ''] };

/** Whether it may stand for this category, in a season that it belongs to. */
export function _awardCategoryEligible(category: AwardCategory, contender: Contender, year: number): boolean {
  const { type, name, gender } = category;
  if (type !== contender.type) return false;
  const wanted = genresWanted(category);
  if (wanted.length > 0 && !contender.genres.some((genre) => _awardGenreMatches(wanted, genre))) return false;
  if (type === 'artist') {
    if (gender && !SEXES[gender].includes(`${state.sex ?? ''}`.toLowerCase())) return false;
    return !isForNewcomers(category) || _awardIsNewArtist(year);
  }
  if (type === 'song' && /collab/i.test(name)) return contender.hasGuests;
  return !(type === 'song' && /solo/i.test(name) && contender.hasGuests);
}

/**
 * A good song can come from anybody, but an artist is only honoured by those who have heard of them. It is asked when
 * they enter: whoever is nominated stays so.
 */
export function fansWanted(category: AwardCategory): number {
  if (category.type !== 'artist') return 0;
  return isForNewcomers(category) ? 2_500 : 25_000;
}

export const canEnter = (category: AwardCategory, contender: Contender, year: number): boolean =>
  state.fans >= fansWanted(category) && _awardCategoryEligible(category, contender, year);
