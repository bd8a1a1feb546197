import { live } from '../../core/live';
import type { ViewName } from '../../shell/router/views';

/** Counts how often the screen was opened. It may still be in the page, and should start at its top. */
export const reachVisits = live(0);

export function scrollReachToTop(view: ViewName): void {
  if (view === 'fan-breakdown') reachVisits.set(reachVisits.value + 1);
}
