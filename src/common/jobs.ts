import type { JobOffer } from '../core/record/life';
import { state } from '../core/state';

/** Jobs count these skills together. */
export function skillPoints(): number {
  const { vocals, writing, production = 0 } = state.skills;
  return vocals + writing + production;
}

/** Whether the artist has the skills or the fame that the job asks for. */
export function isEligible({ reqType, reqVal }: JobOffer): boolean {
  if (reqType === 'skill') return skillPoints() >= reqVal;
  return reqType === 'fans' ? state.fans >= reqVal : true;
}

/** The best-paid legal job that the artist can get this week. */
export const bestJob = (): JobOffer | undefined =>
  state.availableJobs
    .filter((offer) => !offer.isIllegal && isEligible(offer))
    .reduce<JobOffer | undefined>(
      (best, offer) => (best && best.wage >= offer.wage ? best : offer),
      undefined,
    );
