import { pick, uniform } from '../../core/chance';
import { getPlayerPlatformName } from '../../core/player-profile';
import type { AwardedWork, AwardSeasonResult, Nomination, SeasonNominee } from '../../core/record/stage';
import { state } from '../../core/state';
import { generateNPCDiscography } from '../../world/artists/discography';
import { artistsOfTier, FAKE_ARTISTS } from '../../world/artists/pool';
import type { AwardCategory, AwardShow } from './award-shows.data';
import { _artistAwardEntry } from './contender';
import { _awardCategoryEligible, isForNewcomers } from './eligibility';
import { entriesAt } from './entries';
import { genderedNamePool } from './gendered-names';
import { _awardFeeKey } from './record';
import { _awardSubmissionScore } from './score';

/** Who is nominated at a show, by category; empty before anybody is. */
export const seasonOf = (show: Pick<AwardShow, 'id'>, year: number): AwardSeasonResult =>
  state.awardSeason[_awardFeeKey(show, year)] ?? {};

export const winnerOf = (nominees: readonly SeasonNominee[] | undefined): SeasonNominee | undefined =>
  nominees?.find(({ winner }) => winner);

/** Somebody has been honoured there: the night is over, or on. */
export const hasWinners = (show: Pick<AwardShow, 'id'>, year: number): boolean =>
  Object.values(seasonOf(show, year)).some((nominees) => winnerOf(nominees));

const SHORTLIST = 5;

/** Draws up the shortlists of a season, once. */
export function generateNominations(show: AwardShow, year: number): void {
  const key = _awardFeeKey(show, year);
  if (state.awardSeason[key]) return;
  state.awardSeason[key] = Object.fromEntries(
    show.categories.map((category) => [category.id, shortlist(show, category, year)]),
  );
}

function shortlist(show: AwardShow, category: AwardCategory, year: number): SeasonNominee[] {
  const byScore = (one: SeasonNominee, other: SeasonNominee) => other.score! - one.score!;
  const others = othersIn(category, show.prestige >= 90 ? SHORTLIST : SHORTLIST - 1).sort(byScore);
  const entry = nominationIn(show, category, year);
  if (!entry) return others;
  const player = { ...asNominee(entry), score: Math.max(0, _awardSubmissionScore(entry, false)) };
  return [...others.slice(0, SHORTLIST - 1), player].sort(byScore);
}

/** What the player is nominated with. An artist may have outgrown a category since. */
export function nominationIn(show: AwardShow, category: AwardCategory, year: number): Nomination | undefined {
  const entry = entriesAt(show, year).findLast(
    ({ catId, status }) => `${catId}` === category.id && status === 'nominated',
  );
  if (!entry || category.type !== 'artist') return entry;
  const artist = _artistAwardEntry(year);
  return artist && _awardCategoryEligible(category, artist, year) ? entry : undefined;
}

/** Screens show the player's picture of today. */
export const asNominee = ({ title }: Pick<Nomination, 'title'>): SeasonNominee => ({
  artist: getPlayerPlatformName(),
  title: title || getPlayerPlatformName(),
  img: '',
  isPlayer: true,
  winner: false,
});

function poolFor(category: AwardCategory): readonly string[] {
  const unknown = isForNewcomers(category) ? artistsOfTier('indie') : [];
  // A world of the player's own may consist of stars.
  if (unknown.length >= 2 * SHORTLIST) return unknown;
  return category.gender ? genderedNamePool(category.gender) : FAKE_ARTISTS;
}

const TRIES = 20;

/** Artists of the industry, each with something that they have really brought out. */
export function othersIn(category: AwardCategory, count: number): SeasonNominee[] {
  const { type } = category;
  const pool = poolFor(category);
  const taken = new Set([state.name]);
  return Array.from({ length: count }, () => {
    let [artist, title] = ['', ''];
    for (let tries = 0; tries < TRIES && (!artist || taken.has(artist) || taken.has(title)); tries++) {
      artist = pick(pool) ?? 'Somebody New';
      title = workOf(artist, type);
    }
    taken.add(artist).add(title);
    return { artist, title, img: '', isPlayer: false, winner: false, score: uniform(72, 98) };
  });
}

function workOf(artist: string, type: AwardedWork): string {
  if (type === 'artist') return artist;
  const { albums, singles } = generateNPCDiscography(artist);
  if (type === 'project') return albums[0]!.title;
  const latest = Math.max(...singles.map(({ year }) => year));
  const title = singles.find(({ year }) => year === latest)!.title.replace(/ \(feat\..*$/, '');
  return type === 'video' ? `"${title}" Visual` : title;
}

/** What the jury thought of them is no longer asked. */
export function forgetScores(show: Pick<AwardShow, 'id'>, year: number): void {
  for (const nominee of Object.values(seasonOf(show, year)).flat()) delete nominee.score;
}
