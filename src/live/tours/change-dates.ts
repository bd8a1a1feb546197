import { sameId } from '../../core/ids';
import { updateUI } from '../../core/page';
import type { Tour } from '../../core/record/tour';
import { isPending, type TourStop } from '../../core/record/tour-stop';
import { state } from '../../core/state';
import { cancelStop } from './end-tour';
import { nextStopIndex } from './schedule';

/** A date of the running tour that can still be changed. */
export function pendingDate(id: unknown): { tour: Tour; stop: TourStop } | null {
  const { tour } = state;
  const stop = tour.active && tour.schedule.find((date) => sameId(date.id, id));
  return tour.active && stop && isPending(stop) ? { tour, stop } : null;
}

/** One date is called off. People get their money back, and remember it. */
export function cancelDate(id: unknown): void {
  const found = pendingDate(id);
  if (!found) return;
  const { tour, stop } = found;
  cancelStop(stop);
  tour.currentStopIndex = nextStopIndex(tour);
  state.liveReputation = Math.max(0, state.liveReputation - 2);
  state.buzz = Math.max(0, state.buzz - 2);
  updateUI();
}
