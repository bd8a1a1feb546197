import { showToast, updateUI } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';

const FRESH = 100;

/** Gives the crew and the player a rest, once a week. Automatic shows wait until next week. */
export function cvtTourRest(): void {
  const { tour, week } = state;
  if (!tour.active || tour.restWeek === week) {
    throw new Refusal('Rest already taken', 'You can take one crew recovery session per game week.');
  }
  tour.restWeek = week;
  tour.morale = Math.min(100, tour.morale + 15);
  if (state.energy < FRESH) state.energy = Math.min(FRESH, state.energy + 15);
  showToast('Crew recovery', '+15 morale. Auto-run is paused for this game week.', 'info');
  updateUI();
}
