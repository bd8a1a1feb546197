import { AWARD_SHOWS } from '../../career/awards/award-shows.data';
import { isNightAhead } from '../../career/awards/night/ceremony';
import { askModal, closeModal } from '../../shell/overlays/modal';
import { accept, decline, stayForTheShow } from './evening';
import { OfferCard } from './offer';
import { isAnswered } from './performance';

/** Asks an artist without a nomination, unless they have answered or the show is over. */
export function offerStage(showId: string): void {
  const show = AWARD_SHOWS.find(({ id }) => id === showId);
  if (!show || !isNightAhead(show) || isAnswered(show)) return;
  askModal('Performance offer', OfferCard, {
    show,
    onAccept: () => accept(show, closeModal, () => stayForTheShow(show)),
    onDecline: () => decline(show, closeModal),
  });
}
