import { type ImageStore, imageSignature, isAlias, isDataImage, isSmall } from './picture';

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
  /** What the buckets don't have yet. Null removes a picture. */
  owed: Map<string, string | null>;
  /** What the stored career has of it. */
  carried: Readonly<ImageStore>;
  /** What the buckets hold under each key: see `storedSignature`. */
  stored: Map<string, string>;
  /** Whether the page has read everything that is stored. Until then it must not remove pictures as unused. */
  isWhole: boolean;
}

const slots = new Map<number, SlotPictures>();

/** The same object until the slot is cleared. A writer that finds another one knows that its slot was cleared. */
export function slotPictures(slot: number): SlotPictures {
  let pictures = slots.get(slot);
  if (!pictures) {
    pictures = { owed: new Map(), carried: {}, stored: new Map(), isWhole: true };
    slots.set(slot, pictures);
  }
  return pictures;
}

export function forgetSlotPictures(slot: number): void {
  slots.delete(slot);
}

/** Call this when the store has lost all pictures. The next save writes them again. */
export function forgetStoredPictures(): void {
  slots.clear();
}

/**
 * Aliases and small pictures are kept whole: they differ in a few characters, which a signature may skip. At the next save, they
 * are still the same strings, so comparing them takes no time.
 */
export const storedSignature = (value: string): string =>
  isAlias(value) || isSmall(value) ? value : imageSignature(value);

/** Whether the bucket of this key says the same. */
export const isInBucket = ({ stored }: SlotPictures, key: string, value: string | null): boolean =>
  value === null ? !stored.has(key) : stored.get(key) === storedSignature(value);

/**
 * Whether a picture is shown from its bucket again, because the stored career has nothing else in its place. The avatar's own
 * record may still have another one.
 */
export const isShownAgain = (
  pictures: SlotPictures,
  career: Readonly<ImageStore>,
  key: string,
  value: string | null,
): boolean => isDataImage(value) && key !== 'avatar' && !(key in career) && isInBucket(pictures, key, value);

/** Takes over the pictures that a stored career has, except those that have been moved or changed since. */
export function bringAlong(slot: number, images: Readonly<ImageStore> = {}): void {
  const pictures = slotPictures(slot);
  pictures.carried = images;
  for (const [key, value] of Object.entries(images)) {
    // What was removed may still be in a bucket that hasn't been read.
    if ((value === null || !isInBucket(pictures, key, value)) && !pictures.owed.has(key))
      pictures.owed.set(key, value);
  }
}
