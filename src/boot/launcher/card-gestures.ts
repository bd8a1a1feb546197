import { uptime } from '../../core/clock';
import { vibrate } from '../../platform/vibrate';
import { pickCareer } from './open-career';
import { openSlotMenu } from './sheets';

const PICK_DELAY = 285;
const NEXT_TAP = 390;
const LONG_PRESS = 620;
const STEADY = 12;
/** After a long press, the phone also reports a tap. Taps are ignored for this many milliseconds. */
const DEAF_AFTER_PRESS = 800;

type Timer = ReturnType<typeof setTimeout>;

const taps = { slot: 0, count: 0, at: 0 };
let pick: Timer | undefined;
let press: { x: number; y: number; timer: Timer } | undefined;
let deafUntil = 0;

/** A single tap opens the career after a moment. Three quick taps open its menu. */
export function tapCard(slot: number, clicks = 1): void {
  const time = uptime();
  if (time < deafUntil) return;
  clearTimeout(pick);
  const goesOn = taps.slot === slot && time - taps.at < NEXT_TAP;
  Object.assign(taps, { slot, count: goesOn ? taps.count + 1 : 1, at: time });
  if (taps.count >= 3 || clicks >= 3) {
    taps.count = 0;
    openSlotMenu(slot);
    return;
  }
  pick = setTimeout(() => {
    taps.count = 0;
    void pickCareer(slot);
  }, PICK_DELAY);
}

/** A right click. Releases the card first, which the mouse button still presses. */
export function menuCard(slot: number): void {
  releaseCard();
  openSlotMenu(slot);
}

/** A long press opens the menu of the card. */
export function pressCard(slot: number, x: number, y: number): void {
  releaseCard();
  const timer = setTimeout(() => {
    deafUntil = uptime() + DEAF_AFTER_PRESS;
    vibrate(20);
    openSlotMenu(slot);
  }, LONG_PRESS);
  press = { x, y, timer };
}

export function dragPress(x: number, y: number): void {
  if (press && (Math.abs(x - press.x) > STEADY || Math.abs(y - press.y) > STEADY)) releaseCard();
}

export function releaseCard(): void {
  clearTimeout(press?.timer);
  press = undefined;
}
