import { type ImageStore, imageSignature, isAlias } from './picture';

const BUCKETS = 12;

/** Which of the slot's records holds a key. Stored pictures are found by it, so it never changes. */
export function bucketOf(key: string): number {
  let hash = 0;
  for (let at = 0; at < key.length; at++) hash = (Math.imul(hash, 31) + key.charCodeAt(at)) | 0;
  return Math.abs(hash) % BUCKETS;
}

export const bucketRecord = (slot: number, bucket: number): string => `gameImages_slot_${slot}_c${bucket}`;

/** Where older versions kept all pictures together. */
export const legacyRecord = (slot: number): string => `gameImages_slot_${slot}`;

/** The avatar is also kept alone: the launcher shows it without reading the rest. */
export const avatarRecord = (slot: number): string => `avatar_slot_${slot}`;

/**
 * Stands beside the avatar in its bucket when its own record could not be written: the signature of what that record
 * still holds. As long as it holds that, the avatar of the bucket is the newer one.
 */
export const OUTDATED_AVATAR = 'outdatedAvatar';

/** In the order in which they are read: what stands in a later one is newer. */
export const imageRecords = (slot: number): string[] => [
  legacyRecord(slot),
  ...Array.from({ length: BUCKETS }, (_, bucket) => bucketRecord(slot, bucket)),
];

export function byBucket(images: ImageStore): [bucket: number, part: ImageStore][] {
  const parts: ImageStore[] = [];
  for (const [key, value] of Object.entries(images)) {
    const bucket = bucketOf(key);
    parts[bucket] ??= {};
    parts[bucket][key] = value;
  }
  return [...parts.entries()].filter(([, part]) => part);
}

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

/** The store has lost them all: the next save brings them again. */
export function forgetStoredPictures(): void {
  for (const { stored } of slots.values()) stored.clear();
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
