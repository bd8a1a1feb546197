let read: () => number = () => Date.now();

/** The moment in milliseconds since the epoch. Rules ask here, so that a test can say what time it is. */
export function now(): number {
  return read();
}

/** Only ever grows, for pauses: the phone's own clock may be set back in the middle of one. */
export const uptime = (): number => performance.now();

export function setClock(clock: () => number): void {
  read = clock;
}
