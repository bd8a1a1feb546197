import type { ImageStore } from './picture';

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
