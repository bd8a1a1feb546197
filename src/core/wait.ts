export const wait = (milliseconds: number): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, milliseconds));

const SELDOM_MS = 30_000;

/** Loads a part of the game, and tries again until it comes: after an update, an old one never does. */
export async function untilThere<Part>(load: () => Promise<Part>, again = 2_000): Promise<Part> {
  try {
    return await load();
  } catch {
    await wait(again);
    return untilThere(load, Math.min(2 * again, SELDOM_MS));
  }
}

/**
 * Resolves once the latest change is on the screen. Wait for this before work that blocks the page, such as saving a
 * long career.
 */
export const untilShown = (): Promise<void> => wait(50);
