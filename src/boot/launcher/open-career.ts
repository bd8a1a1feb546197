import { live } from '../../core/live';
import { showToast } from '../../core/page';
import { session } from '../../core/saving/session';
import { SLOTS } from '../../core/slots/app-state';
import { theGame } from '../the-game';
import { auditLauncherCores } from './audit';
import { isRunning, launcherCards } from './cards';
import { hideLauncher } from './launcher';

/** The slot whose career is being opened. */
export const loadingSlot = live<number | null>(null);
let isBusy = false;

/** A new career usually opens faster than this, so nothing is shown before. */
const BLINK_MS = 200;

/** Opens a career. If it is the running one, it continues where it was. Otherwise, the running one is saved first. */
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

/** Starts a new career in the first free slot. */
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

/** Ignores further taps while a career is being opened, deleted or restored. */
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
 * The first free slot. A slot without a card may still contain a career, so it is checked. Slots that can't be read are
 * only used as a last resort, for browsers that don't store anything.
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
