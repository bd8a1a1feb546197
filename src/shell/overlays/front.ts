import { leaveTextField } from '../../platform/keyboard';

/** Anything that is open on top of the current screen. */
export interface InFront {
  /** The layer in which it is drawn, from `levels.ts`. */
  level: number;
  close: () => unknown;
  /** Only its own buttons can close it. Going back does nothing while it is open. */
  runsToItsEnd?: boolean;
}

const finders: (() => InFront | null)[] = [];

/**
 * Registers something that can open on top of the game. `find` returns it while it is open, and going back closes it
 * first.
 */
export function liesInFront(find: () => InFront | null): void {
  finders.push(find);
}

export function frontmost(): InFront | null {
  return finders
    .map((find) => find())
    .reduce((front, next) => (next && next.level >= (front?.level ?? 0) ? next : front), null);
}

/** Closes whatever lies on top. False if nothing does. Every way of going back begins here. */
export function closeFrontmost(): boolean {
  leaveTextField();
  const front = frontmost();
  if (front && !front.runsToItsEnd) front.close();
  return front !== null;
}
