import { reloadPage } from './reload';

const failed = new WeakSet<() => unknown>();

/**
 * Loads a part of the game's script while the player waits; `load` imports it. If that fails, they can try again. Some
 * browsers then only repeat the first failure, and after an update the old files no longer exist. So if the page itself
 * can be reached but the part can't, `beginAnew` reloads everything.
 */
export async function fetchPart<Part>(
  load: () => Promise<Part>,
  beginAnew: () => unknown = reloadPage,
): Promise<Part> {
  try {
    return await load();
  } catch (fault) {
    if (failed.has(load) && (await isPageThere())) await beginAnew();
    failed.add(load);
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
