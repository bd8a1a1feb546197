export const wait = (milliseconds: number): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, milliseconds));

/**
 * Resolves once the latest change is on the screen. Wait for this before work that blocks the page, such as saving a
 * long career.
 */
export const untilShown = (): Promise<void> => wait(50);
