import { pick, uniform } from '../../core/chance';
import { getPlayerPlatformName } from '../../core/player-profile';
import type { AwardSeasonResult, Nomination, SeasonNominee } from '../../core/record/stage';
import { state } from '../../core/state';
import { kindOf } from '../../world/artists/faces';
import { FAKE_ARTISTS } from '../../world/artists/pool';
import type { AwardCategory, AwardShow } from './award-shows.data';
import { _artistAwardEntry } from './contender';
import { _awardCategoryEligible } from './eligibility';
import { entriesAt } from './entries';
import { _awardFeeKey } from './record';
import { _awardSubmissionScore } from './score';
import { NOMINATED_ALBUMS, NOMINATED_SONGS } from './titles.data';
import { AWARD_FEMALE_ARTISTS } from './women.data';

/** The nominees of a show by category. Empty before the nominations. */
export const seasonOf = (show: Pick<AwardShow, 'id'>, year: number): AwardSeasonResult =>
  state.awardSeason[_awardFeeKey(show, year)] ?? {};

export const winnerOf = (nominees: readonly SeasonNominee[] | undefined): SeasonNominee | undefined =>
  nominees?.find(({ winner }) => winner);

/** Somebody has won an award at the show. Nobody does if the player wasn't there. */
export const hasWinners = (show: Pick<AwardShow, 'id'>, year: number): boolean =>
  Object.values(seasonOf(show, year)).some((nominees) => winnerOf(nominees));

const SHORTLIST = 5;

/** Chooses the nominees of a season. Does nothing if they exist. */
export function generateNominations(show: AwardShow, year: number): void {
  const key = _awardFeeKey(show, year);
  state.awardSeason[key] ??= Object.fromEntries(
    show.categories.map((category) => [category.id, shortlist(show, category, year)]),
  );
}

function shortlist(show: AwardShow, category: AwardCategory, year: number): SeasonNominee[] {
  const count = show.prestige >= 90 ? SHORTLIST : SHORTLIST - 1;
  const others = artistsFor(category, count).map(
    (artist): SeasonNominee => ({
      ...NOBODY,
      artist,
      title: workOf(artist, category),
      score: uniform(72, 98),
    }),
  );
  const entry = nominationIn(show, category, year);
  const player = entry && { ...asNominee(entry), score: Math.max(0, _awardSubmissionScore(entry, false)) };
  const ranking = [...others, ...(player ? [player] : [])].sort((one, other) => other.score! - one.score!);
  const list = ranking.slice(0, SHORTLIST);
  // A nominee is always on the list.
  if (player && !list.includes(player)) list[SHORTLIST - 1] = player;
  return list;
}

/** The player's nomination in a category. Artists must still fit it. */
export function nominationIn(show: AwardShow, category: AwardCategory, year: number): Nomination | undefined {
  const entry = entriesAt(show, year).findLast(
    ({ catId, status }) => `${catId}` === category.id && status === 'nominated',
  );
  if (!entry || category.type !== 'artist') return entry;
  const artist = _artistAwardEntry(year);
  return artist && _awardCategoryEligible(category, artist, year) ? entry : undefined;
}

const NOBODY = { img: '', isPlayer: false, winner: false };

/** Without a picture: screens show the current one. */
export const asNominee = ({ title }: Pick<Nomination, 'title'>): SeasonNominee => ({
  ...NOBODY,
  artist: getPlayerPlatformName(),
  title: title || getPlayerPlatformName(),
  isPlayer: true,
});

const showWomen = new Set(AWARD_FEMALE_ARTISTS.map((name) => name.toLowerCase()));
const isWoman = (name: string): boolean => kindOf(name) === 'women' || showWomen.has(name.toLowerCase());

/** Everybody whom a category could honour. No man is nominated as a woman, and no woman as a man. */
function _genderedNamePool(gender: AwardCategory['gender']): readonly string[] {
  if (!gender) return FAKE_ARTISTS;
  if (gender === 'Female') return AWARD_FEMALE_ARTISTS;
  const others = FAKE_ARTISTS.filter((name) => !isWoman(name));
  return others.length > 0 ? others : FAKE_ARTISTS;
}

const MOST_DRAWS = 20;

/** Other artists for a category. A name only comes twice if chance insists on it. */
export function artistsFor({ gender }: AwardCategory, count: number): string[] {
  const pool = _genderedNamePool(gender);
  const drawn: string[] = [];
  while (drawn.length < count) {
    let name = pick(pool) ?? 'Somebody New';
    for (let draws = 1; draws < MOST_DRAWS && drawn.includes(name); draws++) name = pick(pool) ?? name;
    drawn.push(name);
  }
  return drawn;
}

function workOf(artist: string, { type }: AwardCategory): string {
  if (type === 'artist') return artist;
  if (type === 'project') return pick(NOMINATED_ALBUMS)!;
  const song = pick(NOMINATED_SONGS)!;
  return type === 'video' ? `"${song}" Visual` : song;
}
