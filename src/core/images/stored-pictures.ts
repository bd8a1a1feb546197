import { type ImageStore, imageSignature, isAlias } from './picture';

const BUCKETS = 12;

/** The number of the record that holds this key. Stored pictures are found by it, so the formula never changes. */
export function bucketOf(key: string): number {
  let hash = 0;
  for (let at = 0; at < key.length; at++) hash = (Math.imul(hash, 31) + key.charCodeAt(at)) | 0;
  return Math.abs(hash) % BUCKETS;
}

export const bucketRecord = (slot: number, bucket: number): string => `gameImages_slot_${slot}_c${bucket}`;

/** Older versions kept all pictures of a slot in this one record. */
export const legacyRecord = (slot: number): string => `gameImages_slot_${slot}`;

/** The avatar is also kept alone: the launcher shows it without reading the rest. */
export const avatarRecord = (slot: number): string => `avatar_slot_${slot}`;

/**
 * Set in the avatar's bucket if the avatar's own record could not be written. It holds the signature of the old picture
 * in that record: as long as the record still matches it, the avatar in the bucket is the newer one.
 */
export const OUTDATED_AVATAR = 'outdatedAvatar';

/** In reading order: later records win. */
export const imageRecords = (slot: number): string[] => [
  legacyRecord(slot),
  ...Array.from({ length: BUCKETS }, (_, bucket) => bucketRecord(slot, bucket)),
];

export function byBucket(images: Readonly<ImageStore>): [bucket: number, part: ImageStore][] {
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
  /** Pictures given to the store but not yet confirmed. Null removes one. */
  owed: Map<string, string | null>;
  /** What the store holds under each key, as a signature. */
  stored: Map<string, string>;
  /** Keys of records that were removed for good since the last save. */
  removed: Set<string>;
  /** Whether the page has read everything that is stored. Until then it must not remove pictures as unused. */
  isWhole: boolean;
}

const slots = new Map<number, SlotPictures>();

/** The same object until the slot is cleared. A writer that finds another one knows that its slot was cleared. */
export function slotPictures(slot: number): SlotPictures {
  let pictures = slots.get(slot);
  if (!pictures) {
    pictures = { owed: new Map(), stored: new Map(), removed: new Set(), isWhole: true };
    slots.set(slot, pictures);
  }
  return pictures;
}

export function forgetSlotPictures(slot: number): void {
  slots.delete(slot);
}

/** The size of the smallest picture that still has to be stored, in characters. 0 if there is none. */
export function owedSize(slot: number): number {
  const sizes = [...slotPictures(slot).owed.values()].flatMap((picture) => picture?.length ?? []);
  return sizes.length > 0 ? Math.min(...sizes) : 0;
}

/** Call this when the store has lost all pictures. The next save writes them again. */
export function forgetStoredPictures(): void {
  for (const { stored } of slots.values()) stored.clear();
}

/** Aliases are compared whole: they differ in a few characters, which a signature may skip. */
export const storedSignature = (value: string): string => (isAlias(value) ? value : imageSignature(value));

/**
 * In characters, which is as long as the longest careers are themselves. More pictures only come at once when a backup is
 * restored or the browser was cleared.
 */
export const MOST_AT_ONCE = 16_000_000;

/** As many of these pictures as can be stored together with a career. Nothing if there are none. */
export function fitting(images: ImageStore): ImageStore | undefined {
  let size = 0;
  const fits = Object.entries(images).filter(([, value]) => {
    const more = value?.length ?? 0;
    if (size + more > MOST_AT_ONCE) return false;
    size += more;
    return true;
  });
  return fits.length > 0 ? Object.fromEntries(fits) : undefined;
}

/** Takes over the pictures that a stored career brings along, except those that have been stored or changed since. */
export function bringAlong(slot: number, images: Readonly<ImageStore>): void {
  const { owed, stored } = slotPictures(slot);
  for (const [key, value] of Object.entries(images)) {
    const isStored = value !== null && stored.get(key) === storedSignature(value);
    if (!isStored && !owed.has(key)) owed.set(key, value);
  }
}

export function stage(pictures: SlotPictures, patch: Readonly<ImageStore>): void {
  for (const [key, value] of Object.entries(patch)) pictures.owed.set(key, value);
}

/** Marks these pictures as stored, except those that were changed again while they were being written. */
export function confirm(pictures: SlotPictures, written: Readonly<ImageStore>): void {
  for (const [key, value] of Object.entries(written)) {
    if (value === null) pictures.stored.delete(key);
    else pictures.stored.set(key, storedSignature(value));
    if (pictures.owed.get(key) === value) pictures.owed.delete(key);
  }
}
