import type { TourStop } from '../../core/record/tour';
import { state } from '../../core/state';

/** A tour on the road goes on at its first date that was neither played nor cancelled. */
export function repairTourPosition(): void {
  const { tour } = state;
  if (!tour?.active || !Array.isArray(tour.schedule)) return;
  const next = tour.schedule.findIndex(isPending);
  const index = next === -1 ? tour.schedule.length : next;
  if (tour.currentStopIndex !== index) {
    console.info(`Tour repair: currentStopIndex was ${tour.currentStopIndex}, correcting to ${index}`);
    tour.currentStopIndex = index;
  }
  tour.totalStops = tour.schedule.length;
}

const isPending = ({ status, ledger, performed }: TourStop): boolean =>
  status !== 'completed' && status !== 'cancelled' && !ledger && performed !== true;
