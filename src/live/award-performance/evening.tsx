import { AWARD_SHOWS, type AwardShow } from '../../career/awards/award-shows.data';
import { isNightAhead } from '../../career/awards/night/ceremony';
import { triggerAwardCeremonyEvent } from '../../career/awards/night/invitation';
import { yearOfNight } from '../../career/awards/record';
import { whatIsLacking } from '../../common/price';
import { showToast } from '../../core/page';
import { state } from '../../core/state';
import { owe } from '../../core/this-career';
import { closeCover } from '../../shell/overlays/covers';
import { closeModal } from '../../shell/overlays/modal';
import { showScene } from '../../shell/overlays/scenes';
import { markTold, tellForSure } from '../../shell/overlays/tell-for-sure';
import { toast } from '../../shell/overlays/toast';
import { interruptReview } from '../../sim/week/end-of-week';
import { acceptAwardPerformance, declineAwardPerformance, isBooked, PERFORMANCE, run } from './performance';
import { PerformanceScene } from './performance-scene';

const CALLS: readonly string[] = ['performanceOffer', 'performanceResult', 'awardInvitation'];

const isCall = ({ screen }: { screen: string }): boolean => CALLS.includes(screen);

/**
 * Calls the player to this week's award show: first with the offer to perform, then with the invitation. This belongs to the
 * week, so that it is stored with it.
 */
export function cvtStartAwardNightSequence(): void {
  // The last night waits until the player has been called. Whoever didn't come then has missed it.
  if (state.unreadCards.some(isCall)) return;
  state.calledTo = null;
  const show = AWARD_SHOWS.find((each) => isNightAhead(each));
  if (!show) return;
  state.calledTo = { showId: show.id, year: yearOfNight(show) };
  if (isBooked(show)) tellForSure('performanceOffer', { showId: show.id });
  else triggerAwardCeremonyEvent(show);
}

/** The calls open in front of the week's review. */
export function beginEvening(): void {
  if (!state.unreadCards.some(isCall)) return;
  interruptReview();
  // Notices of the week are in the alerts. On a small phone, one would cover the title and the cross of the card.
  toast.set(null);
}

/** Nobody leaves prison for an award night. */
export function missEvening(): void {
  state.unreadCards = state.unreadCards.filter((card) => !isCall(card));
  state.calledTo = null;
}

const SCENE = 'award-performance';

/** Milliseconds between the offer or the performance and the invitation. */
const AFTER_OFFER = 180;
const AFTER_PERFORMANCE = 220;

const invite = (show: AwardShow, after: number) => owe(after, () => triggerAwardCeremonyEvent(show));

/** The phone has closed the game right after the answer. The invitation may be waiting already. */
export function goOnToCeremony(show: AwardShow): void {
  if (!state.unreadCards.some(({ screen }) => screen === 'awardInvitation')) triggerAwardCeremonyEvent(show);
}

/** During a break, the offer stays open. If the player is only too tired, the evening goes on without their song. */
export function accept(show: AwardShow): void {
  const { activity, ...effort } = PERFORMANCE;
  const tired = !whatIsLacking({ activity }) && whatIsLacking(effort);
  if (tired) {
    closeModal();
    showToast(tired[0], tired[1], 'error');
    invite(show, AFTER_OFFER);
    return;
  }
  acceptAwardPerformance(show);
  markTold('performanceOffer');
  if (run.value) tellForSure('performanceResult', { showId: show.id, score: run.value.score });
  closeModal();
  goOnStage(show);
}

const goOnStage = (show: AwardShow) =>
  showScene(SCENE, show.name, PerformanceScene, { onEnd: () => finish(show) });

/** The phone has closed the game while the artist was on the stage. */
export function tellResult(showId: string, score: number): void {
  const show = AWARD_SHOWS.find(({ id }) => id === showId);
  if (!show) return;
  run.set({ show, score, phase: 'result' });
  goOnStage(show);
}

export function decline(show: AwardShow): void {
  declineAwardPerformance(show);
  closeModal();
  showToast('Declined', 'You passed on the performance slot.', 'info');
  invite(show, AFTER_OFFER);
}

/** Leaves the stage. The review of the week is still open behind it. */
function finish(show: AwardShow): void {
  closeCover(SCENE);
  markTold('performanceResult');
  invite(show, AFTER_PERFORMANCE);
}
