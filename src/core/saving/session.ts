import { uptime } from '../clock';

/** What this page knows of the career that is open in it. None of it is stored. */
export const session = {
  /** A real career is in `state` and may be saved. */
  isReady: false,
  /** Its pictures are back. Until then its empty picture fields mean nothing. */
  hasImages: false,
  /** Its chart world is back. Until then the one in memory may be another career's. */
  hasChartWorld: false,
  /** It has been on the screen once. */
  isRendered: false,

  isWeekRunning: false,
  /** A finger is on the screen. Serialising now would be felt. */
  isTouched: false,
  isDeleting: false,
  isRestoring: false,
  /** The game was opened in another page, which saves from now on. */
  isTakenOver: false,
};

/** No save is built before this moment, so that heavy screens and weeks have the phone to themselves. */
let quietUntil = 0;

export function keepQuietFor(milliseconds: number): void {
  quietUntil = Math.max(quietUntil, uptime() + milliseconds);
}

/** Until then not even a save that is overdue. */
let stillUntil = 0;

/** For the moment in which the player would feel it: after a tap, and while the week is being shown. */
export function keepStillFor(milliseconds: number): void {
  stillUntil = Math.max(stillUntil, uptime() + milliseconds);
}

export const isStill = (): boolean => uptime() < stillUntil;

export const quietTimeLeft = (): number => Math.max(0, quietUntil - uptime());
