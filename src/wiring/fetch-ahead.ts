import { wait } from '../core/wait';
import { StudioTab } from '../music/studio-tab/feature';
import { asksToSaveData, untilOnline } from '../platform/device';
import { Updated } from '../platform/parts';
import { WorldView } from '../shell/feature';
import { path } from '../shell/router/path';

/** On a slow network, the dashboard's own pictures come first, and what the player taps on at once. */
const SETTLED_MS = 1_500;

/**
 * Fetches the rest of the game before anybody taps on it, so that neither a tunnel nor an update can take anything from
 * the player: first what most need soon, and once a career is open, everything.
 */
export function fetchAhead(): void {
  if (asksToSaveData()) return;
  const soon = untilThere(() => import('./soon'));
  // These tabs open without the moment that it takes to look for them.
  void soon.then(() => Promise.all([StudioTab.fetch(), WorldView.fetch()]));
  const stop = path.subscribe(async () => {
    if (path.value.length === 0) return;
    stop();
    await Promise.all([soon, wait(SETTLED_MS)]);
    // All apps come with it.
    await untilThere(() => import('../apps/chirp/app/chirp-app'));
    const { fetchAllLetters } = await untilThere(() => import('./rest'));
    // Each try styles the page anew, and some phones refuse all fonts.
    await untilThere(fetchAllLetters, 2_000, Number.POSITIVE_INFINITY);
  });
}

const SELDOM_MS = 30_000;

/** Tries again until the part comes, less and less often. */
async function untilThere<Part>(
  load: () => Promise<Part>,
  again = 2_000,
  longest = SELDOM_MS,
): Promise<Part> {
  try {
    return await load();
  } catch (fault) {
    // An old part seldom comes back after an update, but a server may have been changing its files just then.
    await Promise.race([wait(fault instanceof Updated ? SELDOM_MS : again), untilOnline()]);
    return untilThere(load, Math.min(2 * again, longest), longest);
  }
}
