import { currentSlot } from '../core/saving/current-slot';
import { looksLikeRealSave, type UnwrappedCareer, unwrap } from '../core/saving/save-system';
import { persistence } from '../platform/store/store';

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
  const value = await persistence.load(`gameState_slot_${slot}`);
  const found = unwrap(value);
  bootRead = { slot, value, career: found && looksLikeRealSave(found.state) ? found : null };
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
