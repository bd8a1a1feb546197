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
import { closeModal, showModal, whenFree } from '../../shell/overlays/modal';
import { showScene } from '../../shell/overlays/scenes';
import { OfferCard } from './offer';
import {
  acceptAwardPerformance,
  declineAwardPerformance,
  isBooked,
  isNominee,
  PERFORMANCE,
} from './performance';

/**
 * The week that begins is that of a show, and one card says so. Nominees are invited, and sing when they are there; of
 * the others somebody may be wanted on the stage, and stays for the show.
 */
export function cvtStartAwardNightSequence(): void {
  const show = AWARD_SHOWS.find((each) => isNightAhead(each));
  // Something else may still want an answer.
  if (show) whenFree(() => isNightAhead(show) && begin(show));
}

function begin(show: AwardShow): void {
  // Nobody waits for a curtain.
  for (const scene of [StageCall, PerformanceScene, NightScene]) void scene.fetch().catch(() => {});
  if (isNominee(show) || !isBooked(show)) {
    triggerAwardCeremonyEvent(show);
    return;
  }
  printInvitation(show, awardSeasonYear());
  showModal('Performance offer', OfferCard, {
    show,
    onAccept: () => accept(show, closeModal, () => stayForTheShow(show)),
    onDecline: () => decline(show, closeModal),
  });
}

const SCENE = 'award-performance';
const PerformanceScene = onDemand(async () => (await import('./performance-scene')).PerformanceScene);
const StageCall = onDemand(async () => (await import('./stage-call')).StageCall);
const leaveStage = () => closeCover(SCENE);

/** The nominee has taken their seat, and the show wants them on the stage before the first award. */
export function callToStage(show: AwardShow): void {
  if (!isNominee(show) || !isBooked(show)) return;
  showScene(SCENE, show.name, StageCall, {
    show,
    onAccept: () => accept(show, leaveStage, leaveStage),
    onDecline: () => decline(show, leaveStage),
  });
}

function accept(show: AwardShow, close: () => void, onEnd: () => void): void {
  // Whoever is only tired goes on with the evening; a break leaves the offer open.
  const { activity: _, ...effort } = PERFORMANCE;
  const tired = whatIsLacking(effort);
  if (tired && !whatIsLacking({ activity: 'awards' })) {
    close();
    showToast(...tired, 'error');
    return;
  }
  acceptAwardPerformance(show);
  close();
  showScene(SCENE, show.name, PerformanceScene, { onEnd });
}

function decline(show: AwardShow, close: () => void): void {
  declineAwardPerformance(show);
  close();
  showToast('Declined', 'You passed on the performance slot.', 'info');
}

/** Who has sung has a seat, too. They have been welcomed already. */
function stayForTheShow(show: AwardShow): void {
  attendCeremony(show.id);
  _awardNightGo();
  leaveStage();
}
