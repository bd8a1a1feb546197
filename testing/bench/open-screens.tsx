import { render } from 'preact';
import { Phone } from '../../src/boot/phone';
import { open, updateUI } from '../../src/core/page';
import { session } from '../../src/core/saving/session';
import { replaceState, state } from '../../src/core/state';
import { closeFrontmost } from '../../src/shell/overlays/front';
import { openApp } from '../../src/shell/phone/open-app';
import { joinGame } from '../../src/wiring/game';
import type { Place } from '../looks';
import { screensOf } from '../screens';
import { veteran } from '../veteran';

/** Starts the game with a veteran's career that is never saved. Returns all screens. */
export function begin(): readonly Place[] {
  joinGame();
  session.isRestoring = true;
  replaceState(veteran());
  render(<Phone />, document.getElementById('game')!);
  return screensOf(state);
}

/** Opens the dashboard after changing something in the career, so that no screen can reuse what it has drawn before. */
export async function goHome(): Promise<void> {
  for (let layer = 0; layer < 9 && closeFrontmost(); layer++);
  updateUI();
  open('dashboard');
  await drawn();
}

/**
 * Returns when the player would see the screen. An app shows its loading card the first time, and that is meant to
 * last.
 */
export async function visit({ screen, props = {} }: Place): Promise<void> {
  try {
    await (screen.startsWith('app ') ? openApp(screen.slice(4)) : (open as Open)(screen, props));
  } catch {
    // When the game refuses to open a screen, it shows that to the player, so this is drawn as well.
  }
  await drawn();
}

type Open = (screen: string, props: object) => unknown;

/**
 * Waits two frames: a screen that is fetched appears with the second. Long lists keep growing afterwards, in pieces too
 * small to notice.
 */
async function drawn(): Promise<void> {
  for (let frame = 0; frame < 2; frame++)
    await new Promise((next) => requestAnimationFrame(() => setTimeout(next)));
}
