import { whenIdle } from '../saving/commit-queue';
import { type ImageStore, isDataImage } from './picture';
import { isPathKey } from './picture-places';
import { isSharedKey } from './share-pictures';
import { type SlotPictures, slotPictures, storedSignature } from './slot-pictures';
import { writeImages } from './write-images';

/** Slots that wait to be written. What is to be written, each slot remembers. */
const waiting = new Set<number>();
let running = false;
let lastRun = Promise.resolve(true);

/**
 * Brings the store to this set of pictures, in the background and without those that it already has. The set must be
 * that of a whole career: what only a split writes is removed when it is no longer in it.
 */
export function queueImageSave(slot: number, images: ImageStore): void {
  const entries = Object.entries(images);
  if (entries.length === 0) return;
  const pictures = slotPictures(slot);
  const { owed, stored } = pictures;
  for (const [key, value] of entries) {
    if (value === null) continue;
    const isNewerThanOwed = owed.has(key) && owed.get(key) !== value;
    if (isNewerThanOwed || stored.get(key) !== storedSignature(value)) owed.set(key, value);
  }
  if (pictures.isWhole) {
    for (const key of [...stored.keys(), ...owed.keys()]) {
      if (!(key in images) && (isPathKey(key) || isSharedKey(key))) owed.set(key, null);
    }
  }

  if (owed.size === 0) return;
  waiting.add(slot);
  if (!running) {
    running = true;
    lastRun = writeAll();
  }
}

/** Completes when nothing waits any more. True when the last writes succeeded or nothing of the slot is owed. */
export async function imagesSaved(slot: number): Promise<boolean> {
  return (await lastRun) || slotPictures(slot).owed.size === 0;
}

async function writeAll(): Promise<boolean> {
  let isComplete = true;
  for (const slot of waiting) {
    waiting.delete(slot);
    const isSaved = await writeOwed(slot, slotPictures(slot)).catch(() => false);
    isComplete &&= isSaved;
  }
  running = false;
  return isComplete;
}

/**
 * The game may be killed between any two records. So aliases come after the pictures they lead to, and a picture is
 * removed only when the stored career does without it too.
 */
async function writeOwed(slot: number, pictures: SlotPictures): Promise<boolean> {
  const write = (isDue: (value: string | null) => boolean) =>
    writeImages(slot, pictures, Object.fromEntries([...pictures.owed].filter(([, value]) => isDue(value))));

  const isSaved = (await write(isDataImage)) && (await write((value) => value !== null));
  if (isSaved && (await whenIdle(slot))) await write((value) => value === null);
  return isSaved;
}
