import { uptime } from '../clock';

/**
 * New pictures may never cost a week, and none is lost while there is room for it. They travel with the career until they
 * are stored apart. If there is no room for that, past weeks give way first. Then careers go without the new pictures, and
 * these are tried alone: only once a minute, because what a full device refuses takes up room itself for a while, and the
 * next weeks need that. When the player leaves, everything is tried again, the week first.
 */
export const room = {
  /** There is little, even if all past weeks gave way. */
  isLow: false,
  /** New pictures have found none beside the career. */
  isMissing: false,
};

const PAUSE_MS = 60_000;
let pausedUntil = Number.NEGATIVE_INFINITY;

/** Whether pictures may be tried alone. */
export const mayTryPictures = (): boolean => uptime() >= pausedUntil;

export function letPicturesWait(): void {
  pausedUntil = uptime() + PAUSE_MS;
}

export function tryPicturesAgain(): void {
  pausedUntil = Number.NEGATIVE_INFINITY;
}
