import { open, updateUI } from '../../src/core/page';
import type { Career } from '../../src/core/record/career';
import { state } from '../../src/core/state';
import { visit } from '../../src/imaging/cover-art/designer/visit';
import { farewell, mourned } from '../../src/life/death/death';
import { raid } from '../../src/life/jail/raid';
import { exitConcertHub } from '../../src/live/concerts/on-stage';
import { covers } from '../../src/shell/overlays/covers';
import { closeFrontmost } from '../../src/shell/overlays/front';
import { closeModal } from '../../src/shell/overlays/modal';
import { question } from '../../src/shell/overlays/question';
import { openApp } from '../../src/shell/phone/open-app';
import type { Place } from '../looks';
import { BESIDE } from './beside';

/** The parts of the career that the last place had changed, as they were before. */
let before: Partial<Career> = {};

/** Opens a place from any other one. The taps that it needs come afterwards. */
export async function goTo({ screen, props, given = {} }: Place): Promise<void> {
  // Some covers close by themselves only when they have run to their end.
  covers.set([]);
  // Some dialogs first ask whether to leave.
  closeModal();
  raid.set(null);
  mourned.set(null);
  farewell.set('grave');
  visit.set(null);
  // Going back doesn't answer a question, and closing a layer may ask another one.
  for (let layer = 0; layer < 9 && closeFrontmost(); layer++) question.set(null);
  // Things that were begun at the last place must not be continued here.
  state.unfinished = {};
  state.unreadCards = [];
  Object.assign(state, before);
  before = Object.fromEntries(Object.keys(given).map((name) => [name, state[name as keyof Career]]));
  Object.assign(state, given);
  updateUI();
  open('dashboard');
  // Whatever is opened again must begin anew.
  await new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn)));
  delete state.projectCreationDraft;
  exitConcertHub();
  try {
    if (screen in BESIDE) await BESIDE[screen as keyof typeof BESIDE]();
    else if (screen.startsWith('app ')) await openApp(screen.slice(4));
    else await (open as (name: string, props?: object) => unknown)(screen, props);
  } catch (refusal) {
    // The game shows the player why it refused, as after a tap.
    reportError(refusal);
  }
}
