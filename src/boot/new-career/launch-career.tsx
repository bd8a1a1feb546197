import { showToast } from '../../core/page';
import { Refusal } from '../../core/refusal';
import { switchView } from '../../shell/router/switch-view';
import { playIntroSequence } from './intro';
import { finishCreation, welcomePlayer } from './launch';
import { openDeathSelector } from './lifespan-sheet';

/** From the last tap of the creation to the dashboard, which waits behind the introduction. */
export function launchCareer(): void {
  try {
    finishCreation();
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    showToast(error.title, error.message, 'error');
    // An exact date that was never confirmed: the card still shows the plan before it.
    if (error.title === 'Invalid Date') openDeathSelector();
    return;
  }
  playIntroSequence(welcomePlayer);
  switchView('dashboard');
}
