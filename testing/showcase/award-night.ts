import { AWARD_SHOWS } from '../../src/career/awards/award-shows.data';
import { startImmersiveCeremony } from '../../src/career/awards/night/ceremony';
import { nightHere } from '../../src/career/awards/night/night';
import { showNight } from '../../src/career/awards/night/show-night';
import { type AwardNight, hasAttended } from '../../src/career/awards/record';
import type { Career } from '../../src/core/record/career';
import type { AwardWin } from '../../src/core/record/stage';
import { dateOf } from '../world/calendar';
import { HISTORY, ON_THE_SHORTLIST } from './awards';

const YEAR = dateOf(96).getFullYear();

/** The Gramophones are tonight, and the player is nominated for Record of the Year. */
export const AT_THE_GRAMOPHONES: Partial<Career> = {
  ...ON_THE_SHORTLIST,
  date: new Date(YEAR, 11, 23),
  awardSeason: {},
  awardNight: null,
  // The player has already sung at the show.
  awardPerformances: { [`perf_grammy_${YEAR}`]: true },
  ...{ [`attended_grammy_${YEAR}`]: undefined },
};

export const BEFORE_THEIR_SONG: Partial<Career> = { ...AT_THE_GRAMOPHONES, awardPerformances: {} };

/** The first award night of the year is tonight, and the player isn't nominated. */
export const NIGHT_OF_OTHERS: Partial<Career> = {
  activeNominations: [],
  date: new Date(YEAR, 3, 2),
  awardSeason: {},
};

/** Enough trophies to fill a shelf and a half. */
export const TROPHIES: Partial<Career> = {
  awardHistory: HISTORY,
  myAwards: HISTORY.filter(({ result }) => result === 'won').map(
    ({ uid, showId, ...win }): AwardWin => ({ ...win, id: showId, uniqueId: uid }),
  ),
};

/** Opens the award night on one of its pages, in its first category. */
export function awardNight(page: AwardNight['page'], hasWon: boolean): void {
  const gramophones = AWARD_SHOWS[0]!;
  if (!hasAttended(gramophones.id, YEAR)) startImmersiveCeremony(gramophones);
  const here = nightHere()!;
  const [first = []] = Object.values(here.season);
  const winner = first.findLast(({ isPlayer }) => isPlayer === hasWon);
  if (winner && page === 'result') winner.winner = true;
  here.night.page = page;
  showNight();
}
