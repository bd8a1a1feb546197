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
import { portraitOf } from './portrait';

/** Reads what the game needs at the start: data of the device, and the last career. */

const PAUSES = [150, 300];
/** The launcher's data of each stored career. Null if the store can't list them. */
let summaries: SlotSummaries | null = null;

/**
 * The browser's database doesn't open, for example because the device is full. Nothing is written until it does,
 * because it may contain careers.
 */
export const isStoreShut = live(false);

/** Whether careers may appear later. Not in a private window, which never stores any. */
export const mayHideCareers = (): boolean => isStoreShut.value && persistence.trouble() !== 'closed';

/** Restores cards for careers that are in the store but not in the registry. */
export async function loadAppStateFromNative(): Promise<void> {
  summaries = await persistence.listSlots();
  // Older native shells can't list careers, so a missing list doesn't mean trouble there.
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
 * The career of the current slot as it was read at the start, so that it needn't be read twice. It must not be used
 * after the stored career has been loaded, replaced or deleted.
 */
let bootRead: BootRead | null = null;

export async function readCurrentCareer(): Promise<void> {
  const slot = currentSlot();
  const value = await persistence.load(careerKey(slot));
  const career = careerIn(value);
  bootRead = { slot, value, career };
  // If the game was closed right after the player chose a portrait, its card doesn't have it yet.
  const portrait = career && portraitOf(career);
  const isNew = portrait && slotRegistry()[slot]?.avatar !== portrait;
  if (isNew) void updateRegistry(({ [slot]: row }) => row && Object.assign(row, { avatar: portrait }));
}

/** The career that was found at the start. Its card may be missing in the registry. */
export function careerFoundAtStart(): { slot: number; career: UnwrappedCareer } | null {
  return bootRead?.career ? { slot: bootRead.slot, career: bootRead.career } : null;
}

/** Passes this career to the first load of its slot. Works only once. */
export function takeBootRead(slot: number): [alreadyRead?: unknown] {
  if (bootRead?.slot !== slot || !bootRead.career) return [];
  const { value } = bootRead;
  bootRead = null;
  return [value];
}

export function retireBootRead(slot: number): void {
  if (bootRead?.slot === slot) bootRead = null;
}

/** Removes cards whose careers no longer exist, because a deletion was interrupted. */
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
