import type { JobOffer } from '../core/record/life';
import { state } from '../core/state';

/** The artist has learned enough for it, or is known enough. */
export function isEligible({ reqType, reqVal }: JobOffer): boolean {
  const { vocals, writing, production = 0 } = state.skills;
  if (reqType === 'skill') return vocals + writing + production >= reqVal;
  return reqType === 'fans' ? state.fans >= reqVal : true;
}

/** Of the jobs that the artist can have this week, the one that pays most. None against the law. */
export const bestJob = (): JobOffer | undefined =>
  state.availableJobs
    .filter((offer) => !offer.isIllegal && isEligible(offer))
    .reduce<JobOffer | undefined>(
      (best, offer) => (best && best.wage >= offer.wage ? best : offer),
      undefined,
    );
