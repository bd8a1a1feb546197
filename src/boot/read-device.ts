import { live } from '../core/live';
import {
  isCareerRow,
  mirrorMeta,
  registryRow,
  slotRegistry,
  updateRegistry,
} from '../core/saving/slot-registry';
import { adoptAppState, currentSlot } from '../core/slots/app-state';
import { careerKey } from '../core/slots/career-store';
import { careerIn, type UnwrappedCareer } from '../core/slots/envelope';
import { wait } from '../core/wait';
import type { SlotSummaries } from '../platform/store/persistence';
import { holdWrites, loadPatiently, persistence } from '../platform/store/store';

/** What the game reads when it starts: the device's own records, and the career that was played last. */

const PAUSES = [150, 300];
/** A row for each stored career, from stores that can tell. */
let summaries: SlotSummaries | null = null;

/**
 * The browser's database doesn't open, as on a full device. Until it does nothing is written: careers may lie in it that
 * nobody has seen.
 */
export const isStoreShut = live(false);

/** Whether careers may come back. A window that keeps nothing has none. */
export const mayHideCareers = (): boolean => isStoreShut.value && persistence.trouble() !== 'closed';

/** Careers that the store holds come back into the registry even when it has lost their rows. */
export async function loadAppStateFromNative(): Promise<void> {
  summaries = await persistence.listSlots();
  // A native shell that gives no list may be one that never learned to.
  const isShut = () => summaries === null && !persistence.isNative();
  for (const pause of PAUSES) {
    if (!isShut()) break;
    await wait(pause);
    summaries = await persistence.listSlots();
  }
  isStoreShut.set(isShut());
  holdWrites(isStoreShut.value);
  if (isStoreShut.value) return;

  adoptAppState(await loadPatiently('cvt_global_app_state', PAUSES));
  mirrorMeta(await loadPatiently('corvanta_slots_meta', PAUSES));

  const found = Object.entries(summaries ?? {});
  if (found.length === 0) return;
  await updateRegistry((rows) => {
    for (const [slot, summary] of found) {
      const known = slotRegistry()[slot];
      const { avatar, updated } = summary;
      rows[slot] = registryRow(Number(slot), summary, known, {
        avatar: known?.avatar || avatar,
        updated: Number(updated) || 0,
      });
    }
  });
}

interface BootRead {
  slot: number;
  value: unknown;
  career: UnwrappedCareer | null;
}

/**
 * The career of the current slot as it was read when the game started. It spares the first load of that slot a
 * second reading, and is worth nothing once the stored career has been loaded, replaced or deleted.
 */
let bootRead: BootRead | null = null;

export async function readCurrentCareer(): Promise<void> {
  const slot = currentSlot();
  const value = await persistence.load(careerKey(slot));
  bootRead = { slot, value, career: careerIn(value) };
}

/** The career found at the start, for whoever shows it before the registry knows it. */
export function careerFoundAtStart(): { slot: number; career: UnwrappedCareer } | null {
  return bootRead?.career ? { slot: bootRead.slot, career: bootRead.career } : null;
}

/** What to hand to the load of this slot, at most once. */
export function takeBootRead(slot: number): [alreadyRead?: unknown] {
  if (bootRead?.slot !== slot || !bootRead.career) return [];
  const { value } = bootRead;
  bootRead = null;
  return [value];
}

export function retireBootRead(slot: number): void {
  if (bootRead?.slot === slot) bootRead = null;
}

/** Takes away cards that would never open: their careers are gone, and the game ended before it could say so. */
export async function dropEmptyCards(): Promise<void> {
  if (!persistence.knowsWhatIsMissing()) return;
  const empty: number[] = [];
  for (const { slot } of Object.values(slotRegistry()).filter(isCareerRow)) {
    if (await isEmpty(slot)) empty.push(slot);
  }
  if (empty.length === 0) return;
  await updateRegistry((rows) => {
    for (const slot of empty) delete rows[slot];
  });
}

async function isEmpty(slot: number): Promise<boolean> {
  if (slot !== bootRead?.slot && (!summaries || slot in summaries)) return false;
  const value = slot === bootRead?.slot ? bootRead.value : await persistence.load(careerKey(slot));
  return value !== undefined && !careerIn(value);
}
