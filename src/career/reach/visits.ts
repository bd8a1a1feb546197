import { live } from '../../core/live';
import type { ViewName } from '../../shell/router/views';

/** How often the player came to the globe. The screen may still stand as it was left; it begins at its top again. */
export const reachVisits = live(0);

export function scrollReachToTop(view: ViewName): void {
  if (view === 'fan-breakdown') reachVisits.set(reachVisits.value + 1);
}
