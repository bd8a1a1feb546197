import { AWARD_SHOWS, type AwardShow } from '../../career/awards/award-shows.data';
import { isNightAhead } from '../../career/awards/night/ceremony';
import { triggerAwardCeremonyEvent } from '../../career/awards/night/invitation';
import { whatIsLacking } from '../../common/price';
import { showToast } from '../../core/page';
import { later } from '../../core/this-career';
import { onDemand } from '../../shell/on-demand';
import { closeCover } from '../../shell/overlays/covers';
import { closeModal, showModal, whenFree } from '../../shell/overlays/modal';
import { showScene } from '../../shell/overlays/scenes';
import { pending } from './award-evening';
import { Offer } from './offer';
import { acceptAwardPerformance, declineAwardPerformance, isBooked, PERFORMANCE, run } from './performance';

/** The week that begins is that of a show: an offer to play there first, then the invitation. */
export function cvtStartAwardNightSequence(): void {
  const show = AWARD_SHOWS.find((each) => isNightAhead(each));
  // Something else may still want an answer.
  if (show) whenFree(() => isNightAhead(show) && begin(show));
}

function begin(show: AwardShow): void {
  pending.set(show);
  if (!triggerAwardPerformanceInvite(show)) cvtOpenPendingAwardCeremony();
}

export function cvtOpenPendingAwardCeremony(): void {
  const show = pending.value;
  pending.set(null);
  if (show) whenFree(() => triggerAwardCeremonyEvent(show));
}

function triggerAwardPerformanceInvite(show: AwardShow): boolean {
  if (!isBooked(show)) return false;
  void PerformanceScene.fetch().catch(() => {});
  showModal('Performance offer', Offer, {
    show,
    onAccept: () => accept(show),
    onDecline() {
      declineAwardPerformance(show);
      closeModal();
      showToast('Declined', 'You passed on the performance slot.', 'info');
      later(OFFER_CLOSES_MS, cvtOpenPendingAwardCeremony);
    },
  });
  return true;
}

const OFFER_CLOSES_MS = 180;
const SCENE_CLOSES_MS = 220;
const SCENE = 'award-performance';
const PerformanceScene = onDemand(async () => (await import('./performance-scene')).PerformanceScene);

function accept(show: AwardShow): void {
  // Whoever is only tired goes on to the ceremony; a break leaves the offer open.
  const { activity: _, ...effort } = PERFORMANCE;
  const tired = whatIsLacking(effort);
  if (tired && !whatIsLacking({ activity: 'awards' })) {
    closeModal();
    showToast(...tired, 'error');
    later(OFFER_CLOSES_MS, cvtOpenPendingAwardCeremony);
    return;
  }
  acceptAwardPerformance(show);
  closeModal();
  showScene(SCENE, show.name, PerformanceScene, { onEnd: cvtFinishAwardPerformance });
}

function cvtFinishAwardPerformance(): void {
  if (run.value?.phase !== 'result') return;
  run.set(null);
  closeCover(SCENE);
  later(SCENE_CLOSES_MS, cvtOpenPendingAwardCeremony);
}
