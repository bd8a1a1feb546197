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

const isPageThere = (): Promise<boolean> =>
  fetch(location.href, { cache: 'no-store' }).then(
    ({ ok }) => ok,
    () => false,
  );
