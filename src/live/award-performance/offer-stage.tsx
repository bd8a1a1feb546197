import { AWARD_SHOWS } from '../../career/awards/award-shows.data';
import { isNightAhead } from '../../career/awards/night/ceremony';
import { askModal } from '../../shell/overlays/modal';
import { OfferCard } from './offer';
import { isAnswered } from './performance';

/** Asks the artist to perform, unless they have answered or the show is over. */
export function offerStage(showId: string): void {
  const show = AWARD_SHOWS.find(({ id }) => id === showId);
  if (show && isNightAhead(show) && !isAnswered(show)) askModal('Performance offer', OfferCard, { show });
}
