/*
 * Keeps the selection of tours and applies it to state.tourHistory; deleteTours itself doesn't
 * refuse an empty choice, so checkChoice has to run first.
 */
import { updateUI } from '../../../core/page';
import type { TourHistoryEntry } from '../../../core/record/past-tour';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { careerMemory } from '../../../core/this-career';

/** The tours selected for deletion, or null. */
export const chosenTours = careerMemory<readonly TourHistoryEntry[] | null>(() => null);

export function toggleTour(tour: TourHistoryEntry): void {
  const chosen = chosenTours.value ?? [];
  // Tours are compared by identity, so equal copies stay separate. If nothing was filtered out,
  // the tour wasn't chosen yet and is added.
  const others = chosen.filter((each) => each !== tour);
  chosenTours.set(others.length < chosen.length ? others : [...chosen, tour]);
}

export function checkChoice(): void {
  if (!chosenTours.value?.length) {
    throw new Refusal('Select tours', 'Choose the covers you want to delete.', 'info');
  }
}

/** Deletes only the records of these tours. Money, fans and recordings stay. */
export function deleteTours(): void {
  // For null the set is empty and no tour is removed.
  const gone = new Set(chosenTours.value);
  state.tourHistory = state.tourHistory.filter((tour) => !gone.has(tour));
  chosenTours.set(null);
  updateUI();
}
