import { awardSeasonYear } from '../../core/award-year';
import { pick, uniform } from '../../core/chance';
import { getPlayerPlatformName } from '../../core/player-profile';
import type { AwardedWork, AwardSeasonResult, Nomination, SeasonNominee } from '../../core/record/stage';
import { state } from '../../core/state';
import { MASTER_GENRES } from '../../data/genres';
import { generateNPCDiscography } from '../../world/artists/discography';
import { kindOf } from '../../world/artists/faces';
import { FAKE_ARTISTS } from '../../world/artists/pool';
import { npcGenre } from '../../world/artists/profile';
import { npcReachTier } from '../../world/artists/reach-tier';
import { AWARD_SHOWS, type AwardCategory, type AwardShow } from './award-shows.data';
import { _artistAwardEntry } from './contender';
import { _awardCategoryEligible, genresMeant, genresNear, isForNewcomers, isOfGenre } from './eligibility';
import { entriesAt } from './entries';
import { _awardFeeKey } from './record';
import { _awardSubmissionScore } from './score';
import { AWARD_FEMALE_ARTISTS } from './women.data';

/** The nominees of a show by category. Empty before the nominations. */
export const seasonOf = (show: Pick<AwardShow, 'id'>, year: number): AwardSeasonResult =>
  state.awardSeason[_awardFeeKey(show, year)] ?? {};

export const winnerOf = (nominees: readonly SeasonNominee[] | undefined): SeasonNominee | undefined =>
  nominees?.find(({ winner }) => winner);

/** The show has awarded something, so the ceremony is over or running. */
export const hasWinners = (show: Pick<AwardShow, 'id'>, year: number): boolean =>
  Object.values(seasonOf(show, year)).some((nominees) => winnerOf(nominees));

const SHORTLIST = 5;

/** Chooses the nominees of a season. Does nothing if they exist. */
export function generateNominations(show: AwardShow, year: number): void {
  const key = _awardFeeKey(show, year);
  if (state.awardSeason[key]) return;
  const honoured = new Set<string>();
  state.awardSeason[key] = Object.fromEntries(
    show.categories.map((category) => [category.id, shortlist(show, category, year, honoured)]),
  );
}

function shortlist(
  show: AwardShow,
  category: AwardCategory,
  year: number,
  honoured: Set<string>,
): SeasonNominee[] {
  const byScore = (one: SeasonNominee, other: SeasonNominee) => other.score! - one.score!;
  const count = show.prestige >= 90 ? SHORTLIST : SHORTLIST - 1;
  const others = othersIn(category, count, honoured).sort(byScore);
  const entry = nominationIn(show, category, year);
  if (!entry) return others;
  const player = { ...asNominee(entry), score: Math.max(0, _awardSubmissionScore(entry, false)) };
  return [...others.slice(0, SHORTLIST - 1), player].sort(byScore);
}

/** The player's nomination in a category. It stays valid even if the artist couldn't enter any more. */
export function nominationIn(show: AwardShow, category: AwardCategory, year: number): Nomination | undefined {
  const entry = entriesAt(show, year).findLast(
    ({ catId, status }) => `${catId}` === category.id && status === 'nominated',
  );
  if (!entry || category.type !== 'artist') return entry;
  const artist = _artistAwardEntry(year);
  return artist && _awardCategoryEligible(category, artist, year) ? entry : undefined;
}

/** Uses the current picture of the player. */
export const asNominee = ({ title }: Pick<Nomination, 'title'>): SeasonNominee => ({
  artist: getPlayerPlatformName(),
  title: title || getPlayerPlatformName(),
  img: '',
  isPlayer: true,
  winner: false,
});

export const newcomerCategories = (): ReadonlySet<string> =>
  new Set(AWARD_SHOWS.flatMap(({ categories }) => categories.filter(isForNewcomers)).map(({ id }) => id));

/** Artists who have won as newcomers in an earlier year. Nobody is new twice. */
function formerNewcomers(): ReadonlySet<string> {
  const forNewcomers = newcomerCategories();
  const thisYear = `_${awardSeasonYear()}`;
  const earlier = Object.entries(state.awardSeason).filter(([season]) => !season.endsWith(thisYear));
  const lists = earlier.flatMap(([, season]) => Object.entries(season));
  return new Set(
    lists.flatMap(([id, nominees]) => (forNewcomers.has(id) ? (winnerOf(nominees)?.artist ?? []) : [])),
  );
}

const showWomen = new Set(AWARD_FEMALE_ARTISTS.map((name) => name.toLowerCase()));
const isWoman = (name: string): boolean => kindOf(name) === 'women' || showWomen.has(name.toLowerCase());

/** Everybody whom a category could honour. No man is nominated as a woman, and no woman as a man. */
export function _genderedNamePool(gender: AwardCategory['gender']): readonly string[] {
  if (!gender) return FAKE_ARTISTS;
  if (gender === 'Female') return [...AWARD_FEMALE_ARTISTS, ...FAKE_ARTISTS.filter(isWoman)];
  const others = FAKE_ARTISTS.filter((name) => !isWoman(name));
  return others.length > 0 ? others : FAKE_ARTISTS;
}

/**
 * Possible nominees in random order, those who really fit first. If the industry is too small, others are used, too.
 */
function candidates(category: AwardCategory): string[] {
  const { gender } = category;
  const areNew = isForNewcomers(category);
  const known = areNew ? formerNewcomers() : new Set<string>();
  const genres = new Set(MASTER_GENRES.filter((genre) => isOfGenre(category, genre)));
  const near = new Set(genresNear(category));
  const closeness = (name: string): number =>
    16 * Number(!known.has(name)) +
    8 * Number(gender !== 'Male' || kindOf(name) === 'men') +
    4 * Number(!areNew || npcReachTier(name) === 'indie') +
    (genres.has(npcGenre(name)) ? 2 : Number(near.has(npcGenre(name))));
  return _genderedNamePool(gender)
    .map((name) => [name, closeness(name) + uniform(0, 1)] as const)
    .sort(([, one], [, other]) => other - one)
    .map(([name]) => name);
}

/**
 * Other artists as nominees, each with a real release. `honoured` contains titles nominated in other genres on the same
 * evening, which aren't used again.
 */
export function othersIn(
  category: AwardCategory,
  count: number,
  honoured = new Set<string>(),
): SeasonNominee[] {
  const { type } = category;
  const isOfOneGenre = type !== 'artist' && genresMeant(category).length > 0;
  const taken = new Set([state.name]);
  const nominees: SeasonNominee[] = [];
  const nominate = (artist: string, title = workOf(artist, type)): void => {
    nominees.push({ artist, title, img: '', isPlayer: false, winner: false, score: uniform(72, 98) });
  };
  for (const artist of candidates(category)) {
    if (nominees.length === count) break;
    const title = workOf(artist, type);
    if (taken.has(artist) || taken.has(title) || (isOfOneGenre && honoured.has(title))) continue;
    taken.add(artist).add(title);
    if (isOfOneGenre) honoured.add(title);
    nominate(artist, title);
  }
  while (nominees.length < count) nominate(pick(FAKE_ARTISTS) ?? 'Somebody New');
  return nominees;
}

function workOf(artist: string, type: AwardedWork): string {
  if (type === 'artist') return artist;
  const { albums, singles } = generateNPCDiscography(artist);
  if (type === 'project') return albums[0]!.title;
  const latest = Math.max(...singles.map(({ year }) => year));
  const title = singles.find(({ year }) => year === latest)!.title.replace(/ \(feat\..*$/, '');
  return type === 'video' ? `"${title}" Visual` : title;
}

/** Removes the scores, which aren't needed after the ceremony. */
export function forgetScores(show: Pick<AwardShow, 'id'>, year: number): void {
  for (const nominee of Object.values(seasonOf(show, year)).flat()) delete nominee.score;
}
