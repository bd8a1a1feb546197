import { type ImageStore, imageSignature, isAlias } from './picture';

/** What the page knows about the stored pictures of one slot, until it is closed. */
export interface SlotPictures {
  /** On their way: staged, and not confirmed by the store. Null removes a picture. */
  owed: Map<string, string | null>;
  /** What the store holds under each key, as a signature. */
  stored: Map<string, string>;
  /** The page has seen everything that is stored. Otherwise it may not tell what is no longer needed. */
  isWhole: boolean;
}

const slots = new Map<number, SlotPictures>();

/** One and the same record until the slot is cleared, so that a writer can notice that it was. */
export function slotPictures(slot: number): SlotPictures {
  let pictures = slots.get(slot);
  if (!pictures) {
    pictures = { owed: new Map(), stored: new Map(), isWhole: true };
    slots.set(slot, pictures);
  }
  return pictures;
}

export function forgetSlotPictures(slot: number): void {
  slots.delete(slot);
}

/** Aliases differ in a few characters, which a signature may skip. */
export const storedSignature = (value: string): string => (isAlias(value) ? value : imageSignature(value));

export function stage(pictures: SlotPictures, patch: ImageStore): void {
  for (const [key, value] of Object.entries(patch)) pictures.owed.set(key, value);
}

/** What was staged anew while its older value was on its way is still owed. */
export function confirm(pictures: SlotPictures, written: ImageStore): void {
  for (const [key, value] of Object.entries(written)) {
    if (value === null) pictures.stored.delete(key);
    else pictures.stored.set(key, storedSignature(value));
    if (pictures.owed.get(key) === value) pictures.owed.delete(key);
  }
}
