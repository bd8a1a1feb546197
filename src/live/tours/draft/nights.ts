import type { PlannedStop } from '../route/planned-stop';
import { scaleOfHall } from '../scales';
import type { TourDraft } from './draft';

/** The plan with more dates. The first new one says for which size of venues it is. Festivals don't count. */
export const withNights = (plan: TourDraft, nights: readonly PlannedStop[]): TourDraft => ({
  ...plan,
  stops: [...plan.stops, ...nights],
  scale: (nights[0] && scaleOfHall(nights[0].type)) ?? plan.scale,
});
