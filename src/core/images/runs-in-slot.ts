import { appState } from '../saving/app-state';

/** Whether a career is the one that the game plays in this slot. */
export function runsInSlot(career: { saveSlot?: number }, slot: number): boolean {
  return Number(appState.currentSlot || 1) === slot && Number(career.saveSlot ?? slot) === slot;
}
