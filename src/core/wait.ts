export const wait = (milliseconds: number): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Until the player sees what was just said. Whoever holds the page up for a moment, as a long career's save does, waits for it. */
export const untilShown = (): Promise<void> => wait(50);
