import { showToast, updateUI } from '../../../core/page';
import type { Tour } from '../../../core/record/tour';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';

export function checkRest({ restWeek }: Pick<Tour, 'restWeek'>): void {
  if (restWeek !== state.week) return;
  throw new Refusal('Rest already taken', 'You can take one crew recovery session per game week.');
}

/** Gives the crew a week off. Automatic shows wait until next week. */
export function cvtTourRest(): void {
  const { tour, week } = state;
  if (!tour.active) return;
  checkRest(tour);
  tour.restWeek = week;
  tour.morale = Math.min(100, tour.morale + 15);
  if (state.energy < 100) state.energy = Math.min(100, state.energy + 15);
  showToast('Crew recovery', '+15 morale. Auto-run is paused for this game week.', 'info');
  updateUI();
}
