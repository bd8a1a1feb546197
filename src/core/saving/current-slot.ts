import { state } from '../state';
import { appState } from './app-state';

/** The slot that the running career is kept in. */
export function currentSlot(): number {
  return Math.max(1, Math.floor(Number(appState.currentSlot || state.saveSlot)) || 1);
}
