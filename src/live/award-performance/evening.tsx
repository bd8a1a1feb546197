import { AWARD_SHOWS, type AwardShow } from '../../career/awards/award-shows.data';
import { _awardNightGo, isNightAhead } from '../../career/awards/night/ceremony';
import { attendCeremony, triggerAwardCeremonyEvent } from '../../career/awards/night/invitation';
import { printInvitation } from '../../career/awards/night/press';
import { NightScene } from '../../career/awards/night/show-night';
import { whatIsLacking } from '../../common/price';
import { awardSeasonYear } from '../../core/award-year';
import { showToast } from '../../core/page';
import { onDemand } from '../../shell/on-demand';
import { closeCover } from '../../shell/overlays/covers';
import { whenFree } from '../../shell/overlays/modal';
import { showScene } from '../../shell/overlays/scenes';
import { tellForSure } from '../../shell/overlays/tell-for-sure';
import { interruptReview } from '../../sim/week/end-of-week';
import {
  acceptAwardPerformance,
  declineAwardPerformance,
  isBooked,
  isNominee,
  PERFORMANCE,
} from './performance';

/**
 * Asks the player about the award show of the new week, with a single card. Nominees are invited, and can perform if
 * they attend. Others are sometimes asked to perform, and then stay for the show.
 */
export function cvtStartAwardNightSequence(): void {
  const show = AWARD_SHOWS.find((each) => isNightAhead(each));
  if (!show) return;
  interruptReview();
  // Wait until the player has answered anything else that is open.
  whenFree(() => isNightAhead(show) && begin(show));
}

function begin(show: AwardShow): void {
  // Load the scenes now, so that the player doesn't have to wait for them later.
  for (const scene of [StageCall, PerformanceScene, NightScene]) void scene.fetch().catch(() => {});
  if (isNominee(show) || !isBooked(show)) {
    triggerAwardCeremonyEvent(show);
    return;
  }
  printInvitation(show, awardSeasonYear());
  tellForSure('performanceOffer', { showId: show.id });
}

const SCENE = 'award-performance';
const PerformanceScene = onDemand(async () => (await import('./performance-scene')).PerformanceScene);
const StageCall = onDemand(async () => (await import('./stage-call')).StageCall);
const leaveStage = () => closeCover(SCENE);

/** Asks nominees who attend to perform before the first award. */
export function callToStage(show: AwardShow): void {
  if (!isNominee(show) || !isBooked(show)) return;
  showScene(SCENE, show.name, StageCall, {
    show,
    onAccept: () => accept(show, leaveStage, leaveStage),
    onDecline: () => decline(show, leaveStage),
  });
}

export function accept(show: AwardShow, close: () => void, onEnd: () => void): void {
  // If the player is only too tired to sing, the evening goes on. During a break, the offer stays open.
  const { activity: _, ...effort } = PERFORMANCE;
  const tired = whatIsLacking(effort);
  if (tired && !whatIsLacking({ activity: 'awards' })) {
    close();
    showToast(tired[0], tired[1], 'error');
    return;
  }
  acceptAwardPerformance(show);
  close();
  showScene(SCENE, show.name, PerformanceScene, { onEnd });
}

export function decline(show: AwardShow, close: () => void): void {
  declineAwardPerformance(show);
  close();
  showToast('Declined', 'You passed on the performance slot.', 'info');
}

/** Players who have performed stay for the show, without a second welcome. */
export function stayForTheShow(show: AwardShow): void {
  attendCeremony(show.id);
  _awardNightGo();
  leaveStage();
}
