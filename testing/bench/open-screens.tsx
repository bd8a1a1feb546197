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
  // What the dashboard still has to do must not count for the next screen.
  await atEase();
}

/** How long an app's loading card stays here: until it is drawn. While a phone waits longer, it tidies its memory. */
const CARD = { stays: 50 };

/** Returns when the player would see the screen. */
export async function visit({ screen, props = {} }: Place): Promise<void> {
  try {
    await (screen.startsWith('app ') ? openApp(screen.slice(4), CARD) : (open as Open)(screen, props));
  } catch {
    // When the game refuses to open a screen, it shows that to the player, so this is drawn as well.
  }
  await drawn();
}

type Open = (screen: string, props: object) => unknown;

/** Waits two frames: a screen that is fetched appears with the second. */
async function drawn(): Promise<void> {
  for (let frame = 0; frame < 2; frame++)
    await new Promise((next) => requestAnimationFrame(() => setTimeout(next)));
}

/** What lies below the first view is drawn this long after a screen has opened, in milliseconds. */
const UNTIL_REST = 300;
/** Long lists grow piece by piece, with a short break after each. */
const BETWEEN_PIECES = 60;

/** Returns when the screen has drawn everything. */
export async function drawnToTheEnd(): Promise<void> {
  const size = () => document.querySelectorAll('*').length;
  await pause(UNTIL_REST);
  let before: number;
  do {
    before = size();
    await atEase();
    await pause(BETWEEN_PIECES);
  } while (size() !== before);
}

const pause = (ms: number) => new Promise((next) => setTimeout(next, ms));

/** The browser offers breaks of 50 ms when it has nothing to do, and short ones between two frames. */
const LONG_BREAK = 45;
/** Some screens never stop moving. */
const LONGEST_WAIT = 20_000;

async function atEase(): Promise<void> {
  const latest = performance.now() + LONGEST_WAIT;
  let free = 0;
  while (free < LONG_BREAK && performance.now() < latest)
    free = await new Promise((next) => requestIdleCallback((pause) => next(pause.timeRemaining())));
}
