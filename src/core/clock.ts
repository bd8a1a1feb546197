let read: () => number = () => Date.now();

/** The moment in milliseconds since the epoch. Rules ask here, so that a test can say what time it is. */
export function now(): number {
  return read();
}

export function useClock(clock: () => number): void {
  read = clock;
}
