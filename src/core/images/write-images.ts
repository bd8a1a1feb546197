import { isRecord } from '../../platform/store/json';
import { persistence } from '../../platform/store/store';
import { slotClearing } from '../saving/slot-clearing';
import { wait } from '../wait';
import { avatarRecord, bucketRecord, byBucket, OUTDATED_AVATAR } from './buckets';
import { type ImageStore, imageSignature } from './picture';
import { confirm, type SlotPictures, slotPictures, stage } from './slot-pictures';

/** Stores these pictures beside the others of the slot. True when every one of them has arrived. */
export async function saveImageStore(slot: number, images: ImageStore): Promise<boolean> {
  return !isRecord(images) || writeImages(slot, slotPictures(slot), images);
}

/** For a picture that was just changed: it is remembered until the store has confirmed it. Null removes one. */
export async function mergeImageStore(slot: number, patch: ImageStore): Promise<boolean> {
  if (!isRecord(patch)) return false;
  const pictures = slotPictures(slot);
  stage(pictures, patch);
  return writeImages(slot, pictures, patch);
}

/** Gives up when the slot is cleared meanwhile: the rest belongs to a career that no longer exists. */
export async function writeImages(
  slot: number,
  pictures: SlotPictures,
  images: ImageStore,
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
    await wait(20);
  }
  return isComplete;
}

/** The most visible picture is read back before it counts as stored. */
async function saveAvatar(slot: number, avatar: string, isCleared: () => boolean): Promise<boolean> {
  const record = avatarRecord(slot);
  for (const pause of [140, 280, 0]) {
    if (isCleared()) return false;
    if ((await persistence.save(record, avatar)) === true && (await persistence.load(record)) === avatar) {
      return true;
    }
    if (pause > 0) await wait(pause);
  }
  return false;
}
