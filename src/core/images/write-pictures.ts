import { isInBackground } from '../../platform/page-life';
import { isRecord } from '../../platform/store/json';
import { persistence } from '../../platform/store/store';
import { clearingSlot, slotClearing, whenIdle } from '../slots/career-store';
import { letPicturesWait, mayTryPictures } from '../slots/room';
import { wait } from '../wait';
import {
  aliasOf,
  type ImageStore,
  imageSignature,
  isAlias,
  isDataImage,
  isSharedKey,
  sharedKey,
} from './picture';
import { isPathKey } from './picture-places';
import {
  avatarRecord,
  bucketRecord,
  byBucket,
  confirm,
  forgetSlotPictures,
  imageRecords,
  OUTDATED_AVATAR,
  type SlotPictures,
  slotPictures,
  stage,
  storedSignature,
} from './stored-pictures';

/** Stores these pictures beside the others of the slot. True when every one of them has arrived. */
export async function saveImageStore(slot: number, images: Readonly<ImageStore>): Promise<boolean> {
  return !isRecord(images) || writeImages(slot, slotPictures(slot), images);
}

/**
 * Stores a picture that was just changed, and keeps it in memory until the store has confirmed it. Null removes one.
 */
export async function mergeImageStore(slot: number, patch: Readonly<ImageStore>): Promise<boolean> {
  if (!isRecord(patch)) return false;
  const pictures = slotPictures(slot);
  stage(pictures, patch);
  return writeImages(slot, pictures, patch);
}

/** Stops if the slot is cleared meanwhile: the career no longer exists. */
async function writeImages(
  slot: number,
  pictures: SlotPictures,
  images: Readonly<ImageStore>,
): Promise<boolean> {
  const isCleared = () => slotPictures(slot) !== pictures;
  const clearing = slotClearing(slot);
  if (clearing) await clearing;

  const avatar = images.avatar || null;
  const isAvatarSafe = avatar === null || (await saveAvatar(slot, avatar, isCleared));
  if (avatar !== null && isAvatarSafe) confirm(pictures, { avatar });
  const outdated = isAvatarSafe ? null : imageSignature(await persistence.load(avatarRecord(slot)));

  let isComplete = true;
  for (const [bucket, part] of byBucket(images)) {
    if (isCleared()) return false;
    const patch = part.avatar ? { ...part, [OUTDATED_AVATAR]: outdated } : part;
    if ((await persistence.merge(bucketRecord(slot, bucket), patch)) === true) confirm(pictures, part);
    else if (!isAvatarSafe || Object.keys(part).some((key) => key !== 'avatar')) isComplete = false;
    // Leaves the phone time to react to the player. Hidden pages get no such pause: they may be ended at any moment.
    if (!isInBackground()) await wait(20);
  }
  return isComplete;
}

/** The avatar is what players notice first, so it is read back before it counts as stored. */
async function saveAvatar(slot: number, avatar: string, isCleared: () => boolean): Promise<boolean> {
  const record = avatarRecord(slot);
  for (const pause of [140, 280, 0]) {
    if (isCleared()) return false;
    if ((await persistence.save(record, avatar)) === true && (await persistence.load(record)) === avatar) {
      return true;
    }
    if (persistence.trouble() === 'full') return false;
    if (pause > 0) await wait(pause);
  }
  return false;
}

/** What is to be written, by slot. */
const waiting = new Map<number, ImageStore>();
let running = false;
let lastRun = Promise.resolve(true);

/** Of the pictures that the career doesn't show any more, those that can leave the store. */
type Unneeded = (unshown: ReadonlySet<string>) => Iterable<string>;

/**
 * Finds out which pictures have come into the career, or left it, since it was last saved. Pass those of a whole career:
 * stored ones that are missing here are removed if `unneeded` names them.
 */
export function notePictures(
  slot: number,
  images: ImageStore,
  unneeded: Unneeded = (unshown) => unshown,
): void {
  const { owed, stored, removed, isWhole } = slotPictures(slot);
  keepShared(images, stored);
  const entries = Object.entries(images);
  for (const [key, value] of entries) {
    if (value === null) continue;
    const isNewerThanOwed = owed.has(key) && owed.get(key) !== value;
    if (isNewerThanOwed || stored.get(key) !== storedSignature(value)) owed.set(key, value);
  }
  // If there are no pictures at all, the career may have failed to be taken apart. Better to remove nothing.
  const unshown = new Set(removed);
  removed.clear();
  if (isWhole && entries.length > 0) {
    for (const key of [...stored.keys(), ...owed.keys()]) {
      const isLeaving = owed.get(key) === null;
      if (!(key in images) && !isLeaving && (isPathKey(key) || isSharedKey(key))) unshown.add(key);
    }
  }
  for (const key of unneeded(unshown)) owed.set(key, null);
}

/** A picture that only one place still shows stays where it is stored, or it would have to be written again. */
function keepShared(images: ImageStore, stored: ReadonlyMap<string, string>): void {
  for (const [key, alias] of stored) {
    const picture = isAlias(alias) ? images[key] : null;
    if (!isDataImage(picture) || alias !== aliasOf(sharedKey(picture))) continue;
    images[sharedKey(picture)] = picture;
    images[key] = alias;
  }
}

/** Writes these pictures in the background, once the career that brings them along has been stored. */
export function queueImageSave(slot: number, images: ImageStore): void {
  if (Object.keys(images).length === 0) return;
  waiting.set(slot, images);
  if (!running) {
    running = true;
    lastRun = writeAll();
  }
}

/** Waits until nothing more is queued. True if the last writes succeeded or the slot has nothing left to write. */
export async function imagesSaved(slot: number): Promise<boolean> {
  return (await lastRun) || slotPictures(slot).owed.size === 0;
}

async function writeAll(): Promise<boolean> {
  let isComplete = true;
  for (const [slot, images] of waiting) {
    waiting.delete(slot);
    const isSaved = await writeAfterCareer(slot, images).catch(() => false);
    isComplete &&= isSaved;
  }
  running = false;
  return isComplete;
}

/**
 * The game may be killed between any two records. Until all of these are written, the stored career has the same pictures
 * itself. So none of them may be written if an older career is still there.
 */
async function writeAfterCareer(slot: number, images: ImageStore): Promise<boolean> {
  const pictures = slotPictures(slot);
  if (!(await whenIdle(slot))) return false;
  // A newer career has been stored meanwhile, and its pictures are next.
  if (waiting.has(slot)) return true;
  if (!mayTryPictures()) return false;
  const isComplete = await writeImages(slot, pictures, images);
  if (!isComplete && persistence.trouble() === 'full') letPicturesWait();
  return isComplete;
}

/** Removes all pictures of a slot. No need to wait for it: later writes into the slot do that themselves. */
export function removeImageStore(slot: number): Promise<void> {
  forgetSlotPictures(slot);
  waiting.delete(slot);
  const removal = removeRecords([...imageRecords(slot), avatarRecord(slot)]);
  clearingSlot(slot, removal);
  return removal;
}

async function removeRecords(keys: string[]): Promise<void> {
  for (const key of keys) await persistence.remove(key);
}
