import { live } from '../../core/live';
import { showToast } from '../../core/page';
import { session } from '../../core/saving/session';
import { theGame } from '../the-game';
import { auditLauncherCores, SLOTS } from './audit';
import { isRunning, launcherCards } from './cards';
import { hideLauncher } from './launcher';

/** The slot whose career is on its way to the screen. */
export const loadingSlot = live<number | null>(null);
let isBusy = false;

/** A new career mostly comes at once: then nothing has to be said. */
const BLINK_MS = 200;

/** Goes on with a career: the running one as it was left, another one once the running one is safe. */
export const pickCareer = (slot: number): Promise<void> =>
  oneAtATime(async () => {
    if (!hasCard(slot)) return;
    if (isRunning(slot)) {
      hideLauncher();
      return;
    }
    loadingSlot.set(slot);
    await (await theGame()).openCareer(slot);
  });

/** Creates a career in the lowest free slot. */
export const startNewCareer = (): Promise<void> =>
  oneAtATime(async () => {
    const notice = setTimeout(() => loadingSlot.set(0), BLINK_MS);
    try {
      const slot = await findFreeSlot();
      if (slot) await (await theGame()).createCareer(slot);
      else
        showToast(
          'Slots Full',
          'All save slots are in use. Delete a career in Settings to free one.',
          'error',
        );
    } finally {
      clearTimeout(notice);
    }
  });

/** What is tapped while careers are loaded, deleted or restored would get in between. */
export async function oneAtATime(work: () => Promise<void>): Promise<void> {
  if (isBusy || session.isRestoring) return;
  isBusy = true;
  try {
    await work();
  } finally {
    isBusy = false;
    loadingSlot.set(null);
  }
}

/**
 * The registry may have lost a career: a slot counts as free only after a look into it. One that cannot be read is the
 * last resort, for browsers that keep nothing at all.
 */
async function findFreeSlot(): Promise<number | undefined> {
  let unread: number | undefined;
  for (const slot of SLOTS) {
    if (hasCard(slot)) continue;
    const isTaken = await auditLauncherCores(slot);
    if (isTaken === false) return slot;
    if (isTaken === undefined) unread ??= slot;
  }
  return unread;
}

const hasCard = (slot: number): boolean => launcherCards().some((card) => card.slot === slot);
