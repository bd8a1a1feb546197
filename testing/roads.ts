import { expect, test } from 'vitest';
import { _getLabelObligationCount } from '../src/business/labels/obligations';
import { tempDeal } from '../src/business/labels/offer';
import {
  leaveAfterContract,
  renewalGrade,
  renewContract,
  triggerContractRenewalMeeting,
} from '../src/business/labels/renewal';
import { signContract } from '../src/business/labels/sign';
import { openingOffer } from '../src/business/labels/worth';
import { toggleAutoSubmit } from '../src/career/awards/auto-submit';
import {
  _skipEntireCeremony,
  leaveNight,
  nightOfNominee,
  startImmersiveCeremony,
} from '../src/career/awards/night/ceremony';
import {
  activeIntSession,
  answerInterview,
  isInterviewRunning,
  startInterview,
} from '../src/career/interviews/interview';
import { acceptInterview } from '../src/career/interviews/invitations';
import { currentLevel } from '../src/career/levels/level-up';
import { bestJob } from '../src/common/jobs';
import { incomingOffers } from '../src/common/label-offers';
import { canPay } from '../src/common/price';
import { WEEKS_A_YEAR } from '../src/core/calendar';
import { toggleMogulEnergy } from '../src/core/energy';
import type { Difficulty } from '../src/core/record/identity';
import { isPending } from '../src/core/record/tour-stop';
import { state } from '../src/core/state';
import { acceptJob } from '../src/life/jobs/jobs';
import { launchPrice, launchTour } from '../src/live/tours/draft/launch';
import { finishActiveTour } from '../src/live/tours/end-tour';
import { whyNoTour } from '../src/live/tours/planning/begin';
import { finalizeFullProject } from '../src/music/album-creator/compile';
import { productionPrice } from '../src/music/album-creator/costs';
import { suggestedAlbum } from '../src/music/album-creator/suggested-album';
import { dropBySurprise } from '../src/music/release/album/plan-album';
import { dropSingle } from '../src/music/release/plan-single';
import { waitingAlbum, waitingSongs } from '../src/music/release/waiting';
import { freshSession } from '../src/music/studio/new-session';
import { createSongFull } from '../src/music/studio/record-song';
import { isTimeToRecord, suggestedSession } from '../src/music/studio/suggested-session';
import { followAdvice, giveConcert, lifeOf, prepareLives } from './lives';
import { plannedTour } from './planned-tour';

/** Ways to live as a musician, by what the player does each week. */
export const ROADS = {
  steady() {
    live();
    if (state.week % WEEKS_A_YEAR === 30) tour();
    if (state.week === 6 || state.week === 12) giveConcert();
  },
  'on tour'() {
    live();
    tour();
  },
  advised: followAdvice,
  'advised, energy limited'() {
    if (state.settings.mogulInfiniteEnergy !== false) toggleMogulEnergy(false);
    followAdvice();
  },
  'advised, under contract'() {
    sign();
    followAdvice();
  },
} satisfies Record<string, () => void>;

/** Keeps a job until the music pays, releases a single every four weeks and an album a year, and enters the awards. */
function live(): void {
  if (!state.settings.autoSubmitAwards) toggleAutoSubmit(true);
  const job = state.job ? undefined : bestJob();
  if (job && job.wage > (state.weeklyFinancials?.netIncome ?? 0)) acceptJob(job.id);
  const show = nightOfNominee();
  if (show) {
    startImmersiveCeremony(show);
    _skipEntireCeremony();
    leaveNight();
  }
  const [invited] = state.interviews.requests;
  if (invited) acceptInterview(invited.id);
  const [agreed] = state.interviews.scheduled;
  if (agreed) {
    startInterview(agreed.id);
    while (isInterviewRunning()) answerInterview(activeIntSession.value!.question.answers[0]);
  }
  const isForAlbum = state.week % WEEKS_A_YEAR >= 32 && state.week % WEEKS_A_YEAR < 40;
  if ((state.week % 4 === 1 || isForAlbum) && isTimeToRecord()) record();
  if (state.week % WEEKS_A_YEAR === 40) {
    const album = suggestedAlbum();
    if (album && canPay(productionPrice(album))) finalizeFullProject(album);
    const made = waitingAlbum();
    if (made) dropBySurprise(made.id);
  } else if (state.week % 4 === 1) {
    const [song] = waitingSongs();
    if (song) dropSingle(song.id, { digital: true, physical: false });
  }
}

const record = () =>
  createSongFull({ ...freshSession(), title: `Song ${state.songs.length}`, ...suggestedSession() });

function tour(): void {
  if (state.tour.active) {
    if (!state.tour.schedule.some(isPending)) finishActiveTour();
    return;
  }
  if (whyNoTour()) return;
  const plan = { ...plannedTour(), autoRun: true };
  if (!canPay({ cash: 2 * launchPrice(plan).cash! })) return;
  state.tourDraft = plan;
  launchTour();
}

/** Signs the best offer there is, and the next contract after each. */
function sign(): void {
  const { label } = state;
  if (label.signed && _getLabelObligationCount() === 0) {
    if (renewalGrade() === 'not renewing' || label.renewalMeetingDone) leaveAfterContract();
    else {
      triggerContractRenewalMeeting();
      renewContract();
    }
  }
  if (state.label.signed || state.week < 12) return;
  const offers = incomingOffers().map(openingOffer);
  const best = offers.sort((one, other) => other.advance - one.advance)[0];
  if (!best) return;
  tempDeal.set(best);
  signContract();
}

/** From this level on, a career may take longer. */
const WORLD_FAMOUS = 10;

/**
 * Tests that ten years of living this way bring progress: no level below the tenth takes two years. Any change to the
 * balance shows here at once.
 */
export function leadsOn(road: keyof typeof ROADS, difficulties: readonly Difficulty[]): void {
  prepareLives();
  test.each(difficulties)(`${road}, on %s`, { timeout: 600_000 }, async (difficulty) => {
    const reached = [{ level: 1, week: 1 }];
    for await (const week of lifeOf(10 * WEEKS_A_YEAR, 'a', [difficulty, 'Prodigy', 'US'], ROADS[road])) {
      const { level } = currentLevel();
      if (level !== reached.at(-1)!.level) reached.push({ level, week });
      if (level >= WORLD_FAMOUS) break;
      expect(week - reached.at(-1)!.week, JSON.stringify(reached)).toBeLessThanOrEqual(2 * WEEKS_A_YEAR);
    }
  });
}
