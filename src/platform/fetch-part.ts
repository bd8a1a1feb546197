import { reloadPage } from './reload';

const failed = new WeakSet<() => unknown>();

/**
 * Fetches a part of the game's script for a player who waits; `load` imports it. After a failure they can try again. Some browsers only
 * repeat their first answer then, and an update of the game takes the old files away: when the part stays away although
 * the page is there, `beginAnew` loads both.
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
