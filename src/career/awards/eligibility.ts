import { state } from '../../core/state';
import { lettersOf } from '../../data/genres';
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
];

/** The genres that a category accepts. Empty for all. */
function genresWanted({ type, name, genres = [] }: AwardCategory): readonly string[] {
  if (type !== 'artist' || genres.length > 0) return genres;
  return GENRES_BY_WORD.flatMap(([word, found]) => (word.test(name) ? found : []));
}

/** One name may contain the other: "K-Pop" fits Pop, and Pop fits Afropop. */
function fitsGenre(wanted: readonly string[], genre: string): boolean {
  const own = lettersOf(genre);
  if (!own) return false;
  return wanted.some((each) => {
    const asked = lettersOf(each);
    return own.includes(asked) || asked.includes(own);
  });
}

const isForNewcomers = (name: string): boolean => /\bnew\b|newcomer|breakthrough|push/i.test(name);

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
    return !isForNewcomers(name) || _awardIsNewArtist(year);
  }
  if (type === 'song' && /collab/i.test(name)) return contender.hasGuests;
  return !(type === 'song' && /solo/i.test(name) && contender.hasGuests);
}
