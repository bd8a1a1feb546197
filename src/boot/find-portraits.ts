import { loadImageStore } from '../core/images/read-pictures';
import { avatarRecord } from '../core/images/stored-pictures';
import { isOpenHere } from '../core/saving/session';
import { isCareerRow, slotRegistry, updateRegistry } from '../core/saving/slot-registry';
import { SLOTS } from '../core/slots/app-state';
import { loadFromSQLite } from '../core/slots/career-store';
import { persistence } from '../platform/store/store';
import { portraitOf } from './portrait';

let isLooking = false;

/**
 * Looks for missing pictures of the launcher's cards. Handles one slot after another, because the store is no faster
 * otherwise.
 */
export async function findPortraits(): Promise<void> {
  if (isLooking) return;
  isLooking = true;
  try {
    const found = new Map<number, string>();
    for (const slot of SLOTS.filter(isFaceless)) {
      // The open career knows its avatar. Read again, its pictures would count as whole although it may lack some.
      if (isOpenHere(slot)) continue;
      const avatar = await findAvatar(slot).catch(() => null);
      if (avatar) found.set(slot, avatar);
    }
    if (found.size === 0) return;
    await updateRegistry((rows) => {
      for (const [slot, avatar] of found) {
        if (isFaceless(slot)) rows[slot]!.avatar = avatar;
      }
    });
  } finally {
    isLooking = false;
  }
}

function isFaceless(slot: number): boolean {
  const row = slotRegistry()[slot];
  return isCareerRow(row) && !row.avatar;
}

async function findAvatar(slot: number): Promise<string | null> {
  // On a full device, a new portrait stays with its career.
  const career = await loadFromSQLite(slot);
  const newest = career && portraitOf(career);
  if (newest) return newest;
  const record = avatarRecord(slot);
  const own = text(await persistence.load(record)) ?? text(await persistence.loadRecovery(record));
  if (own) return own;
  const images = await loadImageStore(slot);
  const older = text(images?.avatar) ?? text(images?.soundifyPfp);
  // Store it separately, so that it is found faster next time.
  if (older) await persistence.save(record, older);
  return older;
}

const text = (value: unknown): string | null => (typeof value === 'string' && value ? value : null);
