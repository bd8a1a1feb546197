import { reloadPage } from './reload';

let beginAnew: () => unknown = reloadPage;
let hasFailed = false;

/** Says how everything is loaded anew without losing what the player does. */
export function beginAnewBy(way: typeof beginAnew): void {
  beginAnew = way;
}

/**
 * Waits for a part of the game's script that the player needs: `fetchPart(import('./part'))`. If it fails, they can try
 * again. Some browsers then only repeat the first failure, and after an update the old files no longer exist. So if the
 * page itself can be reached by then but the part can't, everything is loaded anew.
 */
export async function fetchPart<Part>(part: Promise<Part>): Promise<Part> {
  try {
    return await part;
  } catch (fault) {
    if (hasFailed && (await isPageThere())) await beginAnew();
    hasFailed = true;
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
