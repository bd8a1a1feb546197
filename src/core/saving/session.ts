import { uptime } from '../clock';
import { currentSlot } from '../slots/app-state';

/** The state of the open career in this page. It is never stored. */
export const session = {
  /** `state` holds a real career, which may be saved. */
  isReady: false,
  /** The career has its pictures again. Before that, an empty picture field doesn't mean that there is no picture. */
  hasImages: false,
  /** The chart world of this career is loaded. Before that, it may still be the one of another career. */
  hasChartWorld: false,
  /** The career has been shown at least once. */
  isRendered: false,

  isWeekRunning: false,
  /** A finger is on the screen, so a save would make the game stutter. */
  isTouched: false,
  isDeleting: false,
  isRestoring: false,
  /** The game has been opened in another page, and only that one saves now. */
  isTakenOver: false,
};

/** Whether the career in this slot is open in this page. */
export const isOpenHere = (slot: number): boolean => slot === currentSlot() && session.isReady;

/** Until this time only an overdue save starts, so that taps are answered at once and heavy screens open smoothly. */
let quietUntil = 0;

export function keepQuietFor(milliseconds: number): void {
  quietUntil = Math.max(quietUntil, uptime() + milliseconds);
}

export const quietTimeLeft = (): number => Math.max(0, quietUntil - uptime());

/** Until this time not even an overdue save starts. */
let stillUntil = 0;

/** Blocks all saves while the new week appears, where each stutter would be felt. */
export function keepStillFor(milliseconds: number): void {
  stillUntil = Math.max(stillUntil, uptime() + milliseconds);
}

export const isStill = (): boolean => uptime() < stillUntil;
