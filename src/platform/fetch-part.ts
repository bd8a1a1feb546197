/**
 * The game's script comes in parts. What is fetched ahead of a tap is simply imported: if that fails, nobody notices, and
 * the tap fetches it again. What a player waits for goes through `fetchPart`. Nothing is ever loaded anew by itself, only
 * when they try again.
 */

import { pressesMade } from './page-life';
import { reloadPage } from './reload';

let beginAnew: () => unknown = reloadPage;

/** Says how everything is loaded anew without losing what the player does. */
export function beginAnewBy(way: typeof beginAnew): void {
  beginAnew = way;
}

/** The parts that didn't arrive, and how often the player had pressed something by then. A tap may need several. */
const failed = new Map<string, { presses: number; at: number }>();
/** After this time, they don't remember that they have tried it before. */
const REMEMBERED_MS = 60_000;

let isByItself = false;
export const isByItselfNow = (): boolean => isByItself;

/** Does something that the player hasn't asked for, such as telling them news. Then a missing part is just missing. */
export function byItself<Answer>(act: () => Answer): Answer {
  isByItself = true;
  try {
    return act();
  } finally {
    isByItself = false;
  }
}

/**
 * Waits for a part that the player has asked for: `fetchPart(import('./part'))`. If it fails, they can try again. Some
 * browsers then only repeat the first failure, and after an update the old files no longer exist. So if it fails again
 * although the page itself can be reached, everything is loaded anew.
 */
export async function fetchPart<Part>(part: Promise<Part>): Promise<Part> {
  const isAsked = !isByItself;
  try {
    return await part;
  } catch (fault) {
    if (!isAsked) throw fault;
    // Some browsers say which part is missing.
    const [name, presses, at] = [String(fault), pressesMade(), performance.now()];
    const before = failed.get(name);
    const isTriedAgain = before && presses > before.presses && at < before.at + REMEMBERED_MS;
    failed.set(name, { presses, at });
    if (isTriedAgain && (await isPageThere())) await beginAnew();
    throw fault;
  }
}

/**
 * Remembers a part that has been loaded. The browser would, too, but on a slow phone it takes a moment each time to look
 * through everything that a large part needs.
 */
export function once<Part>(load: () => Promise<Part>): () => Promise<Part> {
  let loaded: Promise<Part> | undefined;
  return () => {
    loaded ??= load().catch((fault) => {
      loaded = undefined;
      throw fault;
    });
    return loaded;
  };
}

const isPageThere = (): Promise<boolean> =>
  fetch(location.href, { cache: 'no-store' }).then(
    ({ ok }) => ok,
    () => false,
  );
