import { isEnergyUnlimited } from '../../../core/energy';
import { showToast, updateUI } from '../../../core/page';
import type { Tour } from '../../../core/record/tour';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';

const FRESH = 100;

/** The rest would give the player new energy, too. */
export const isPlayerTired = (): boolean => !isEnergyUnlimited() && state.energy < FRESH;

/** Refuses a second rest in a week, and one that would help nobody. */
export function checkRest({ restWeek, morale }: Pick<Tour, 'restWeek' | 'morale'>): void {
  if (restWeek === state.week) {
    throw new Refusal('Rest already taken', 'You can take one crew recovery session per game week.');
  }
  if (morale >= 100 && !isPlayerTired()) throw new Refusal('Crew recovery', 'Everyone is rested already.');
}

/** Gives the crew a week off. Automatic shows wait until next week. */
export function cvtTourRest(): void {
  const { tour, week } = state;
  if (!tour.active) return;
  checkRest(tour);
  tour.restWeek = week;
  tour.morale = Math.min(100, tour.morale + 15);
  if (state.energy < FRESH) state.energy = Math.min(FRESH, state.energy + 15);
  showToast('Crew recovery', '+15 morale. Auto-run is paused for this game week.', 'info');
  updateUI();
}
