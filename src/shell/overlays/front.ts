/** Something that lies over the place where the player is. */
export interface InFront {
  /** Its place on the scale of `levels.ts`. */
  level: number;
  close: () => unknown;
  /** What closes it is its own controls; the way back does nothing while it is open. */
  runsToItsEnd?: boolean;
}

const finders: (() => InFront | null)[] = [];

/** Whoever shows something over the game says here whether it is open, and the way back closes it in its turn. */
export function liesInFront(find: () => InFront | null): void {
  finders.push(find);
}

export function frontmost(): InFront | null {
  return finders
    .map((find) => find())
    .reduce((front, next) => (next && next.level >= (front?.level ?? 0) ? next : front), null);
}

/** False when nothing lies over the place where the player is. */
export function closeFrontmost(): boolean {
  const front = frontmost();
  if (front && !front.runsToItsEnd) front.close();
  return front !== null;
}
