import { showToast } from '../../core/page';
import { Refusal } from '../../core/refusal';
import { switchView } from '../../shell/router/switch-view';
import { playIntroSequence } from './intro';
import { finishCreation, welcomePlayer } from './launch';

/** From the last tap of the creation to the dashboard, which waits behind the introduction. */
export function launchCareer(): void {
  try {
    finishCreation();
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    showToast(error.title, error.message, 'error');
    return;
  }
  playIntroSequence(welcomePlayer);
  switchView('dashboard');
}
