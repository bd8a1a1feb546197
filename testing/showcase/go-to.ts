import { open, updateUI } from '../../src/core/page';
import type { Career } from '../../src/core/record/career';
import { state } from '../../src/core/state';
import { exitConcertHub } from '../../src/live/concerts/on-stage';
import { covers } from '../../src/shell/overlays/covers';
import { closeFrontmost } from '../../src/shell/overlays/front';
import { closeModal } from '../../src/shell/overlays/modal';
import { openApp } from '../../src/shell/phone/open-app';
import type { Place } from '../looks';
import { BESIDE } from './beside';

/** What the last place had of its own, as it was before. */
let before: Partial<Career> = {};

/** From wherever the player is. What is tapped there comes afterwards. */
export async function goTo({ screen, props, given = {} }: Place): Promise<void> {
  // Some run to their end by themselves.
  covers.set([]);
  // Some ask first whether one means to turn away.
  closeModal();
  for (let layer = 0; layer < 9 && closeFrontmost(); layer++);
  // What was begun on the last way is not gone on with.
  state.unfinished = {};
  Object.assign(state, before);
  before = Object.fromEntries(Object.keys(given).map((name) => [name, state[name as keyof Career]]));
  Object.assign(state, given);
  updateUI();
  open('dashboard');
  delete state.projectCreationDraft;
  state.tourDraft = null;
  exitConcertHub();
  try {
    if (screen in BESIDE) await BESIDE[screen as keyof typeof BESIDE]();
    else if (screen.startsWith('app ')) await openApp(screen.slice(4));
    else await (open as (name: string, props?: object) => unknown)(screen, props);
  } catch (refusal) {
    // As after a tap: the game tells the player.
    reportError(refusal);
  }
}
