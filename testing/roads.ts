/*
 * Describes ways of living as functions that act on the shared game state, and turns each into
 * tests, one per difficulty. leadsOn() hands the chosen function to lifeOf() and checks the state
 * between the weeks it yields. The helpers for tours and contracts look at the state first and do
 * only what is possible then, so a road can call them again and again.
 */
import { expect, test } from 'vitest';
import { _getLabelObligationCount } from '../src/business/labels/obligations';
import { incomingOffers, openingOffer, tempDeal } from '../src/business/labels/offer';
import {
  leaveAfterContract,
  renewalGrade,
  renewContract,
  triggerContractRenewalMeeting,
} from '../src/business/labels/renewal';
import { signContract } from '../src/business/labels/sign';
import { currentLevel } from '../src/career/levels/level-up';
import { canPay } from '../src/common/price';
import { WEEKS_A_YEAR } from '../src/core/calendar';
import { toggleMogulEnergy } from '../src/core/energy';
import type { Difficulty } from '../src/core/record/identity';
import { isPending } from '../src/core/record/tour-stop';
import { state } from '../src/core/state';
import { launchPrice, launchTour } from '../src/live/tours/draft/launch';
import { finishActiveTour } from '../src/live/tours/end-tour';
import { cvtTourBeginRoad } from '../src/live/tours/road/tour-controls';
import { giveConcert } from './habits';
import { lifeOf, liveBusily, makeMusic, prepareLives } from './lives';
import { canTour, plannedTour } from './planned-tour';
import { ofThisWeek, wrongFigures } from './wrong-figures';

/** Ways to live as a musician, by what the player does each week. */
export const ROADS = {
  steady() {
    makeMusic();
    // As this road calls tour() in one week a year, a tour still active by then is at most ended
    // here, and no new one starts until a year later.
    if (state.week % WEEKS_A_YEAR === 30) tour();
    if (state.week === 6 || state.week === 12) giveConcert();
  },
  'on tour'() {
    makeMusic();
    tour();
  },
  busy: liveBusily,
  'busy, energy limited'() {
    // A setting that was never set also counts as unlimited, hence the comparison with false.
    if (state.settings.mogulInfiniteEnergy !== false) toggleMogulEnergy(false);
    liveBusily();
  },
  'busy, under contract'() {
    sign();
    liveBusily();
  },
} satisfies Record<string, () => void>;

function tour(): void {
  if (state.tour.active) {
    // A call either ends a tour or starts one. After this the next tour has to wait for another
    // call.
    if (!state.tour.schedule.some(isPending)) finishActiveTour();
    return;
  }
  if (!canTour()) return;
  const plan = { ...plannedTour(), autoRun: true };
  // Twice the launch price must be at hand: a tour that costs 5,000 to launch needs 10,000.
  if (!canPay({ cash: 2 * launchPrice(plan).cash! })) return;
  // launchTour() takes no arguments, so the plan has to be in the state before it is called.
  state.tourDraft = plan;
  launchTour();
  cvtTourBeginRoad();
}

/** Signs the best offer there is, and the next contract after each. */
function sign(): void {
  const { label } = state;
  if (label.signed && _getLabelObligationCount() === 0) {
    // With no obligations left, the contract ends if the label won't renew or the meeting has
    // already been held. Otherwise the meeting comes first, then the renewal.
    if (renewalGrade() === 'not renewing' || label.renewalMeetingDone) leaveAfterContract();
    else {
      triggerContractRenewalMeeting();
      renewContract();
    }
  }
  // Reads state.label again, because the steps above may have ended the contract, and then a new
  // one can be signed in the same call.
  if (state.label.signed || state.week < 12) return;
  const offers = incomingOffers().map(openingOffer);
  const best = offers.sort((one, other) => other.advance - one.advance)[0];
  if (!best) return;
  // signContract() gets no offer passed to it. The one with the highest advance is left in
  // tempDeal first.
  tempDeal.set(best);
  signContract();
}

/** From this level on, the years are much alike. */
const WORLD_FAMOUS = 10;

/** Tests that ten years of living this way are played without a wrong figure, and lead out of the bedroom. */
export function leadsOn(road: keyof typeof ROADS, difficulties: readonly Difficulty[]): void {
  prepareLives();
  test.each(difficulties)(`${road}, on %s`, { timeout: 0 }, async (difficulty) => {
    for await (const week of lifeOf(10 * WEEKS_A_YEAR, 'a', [difficulty, 'Prodigy', 'US'], ROADS[road])) {
      // The yielded week runs one behind the state: after week 51 the state must be at 52.
      expect(state.week).toBe(week + 1);
      if (week % WEEKS_A_YEAR === 0) expect(wrongFigures(ofThisWeek())).toEqual([]);
      // Comes after the checks, so the week in which the level is reached is still checked.
      if (currentLevel().level >= WORLD_FAMOUS) break;
    }
    expect(currentLevel().level).toBeGreaterThan(1);
  });
}
