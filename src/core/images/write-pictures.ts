import { isInBackground } from '../../platform/page-life';
import { persistence } from '../../platform/store/store';
import { clearingSlot, slotClearing } from '../slots/career-store';
import { wait } from '../wait';
import {
  aliasOf,
  aliasTarget,
  type ImageStore,
  isAlias,
  isDataImage,
  isSharedKey,
  sharedKey,
} from './picture';
import {
  avatarRecord,
  bucketOf,
  bucketRecord,
  byBucket,
  forgetSlotPictures,
  imageRecords,
  isInBucket,
  isShownAgain,
  type SlotPictures,
  slotPictures,
  storedSignature,
} from './stored-pictures';

/** Of the pictures that the career doesn't show any more, those that can leave the store. */
type Unneeded = (unshown: ReadonlySet<string>) => Iterable<string>;

/**
 * Finds out which pictures have come into the career, or left it, since it was last saved. Pass all that it shows: stored
 * ones that are missing here are removed if `unneeded` names them.
 */
export function notePictures(
  slot: number,
  images: ImageStore,
  unneeded: Unneeded = (unshown) => unshown,
): void {
  const pictures = slotPictures(slot);
  const { owed, carried, stored } = pictures;
  keepShared(images, [...stored, ...Object.entries(carried)]);
  for (const [key, value] of Object.entries(images)) {
    if (owed.has(key) || !isInBucket(pictures, key, value)) owed.set(key, value);
  }
  const isGone = (key: string) => !(key in images) && owed.get(key) !== null;
  // What was never stored isn't kept for past weeks.
  for (const [key, value] of owed) if (isGone(key) && carried[key] !== value) owed.delete(key);
  const known = pictures.isWhole ? [...stored.keys(), ...owed.keys()] : [];
  const unshown = new Set(known.filter(isGone));
  for (const key of unneeded(unshown)) owed.set(key, null);
}

/** Pictures stay where they are stored, or they would have to be written again, also if only one place still shows them. */
function keepShared(images: ImageStore, stored: readonly [key: string, value: string | null][]): void {
  // Older versions gave small pictures other keys.
  const older = new Map<string, string>();
  for (const [key, value] of stored)
    if (isSharedKey(key) && isDataImage(value)) older.set(sharedKey(value), key);
  const keyInStore = (key: string) => older.get(key) ?? key;
  for (const [key, alias] of stored) {
    const picture = isAlias(alias) ? images[key] : null;
    if (!isDataImage(picture) || alias !== aliasOf(keyInStore(sharedKey(picture)))) continue;
    images[aliasTarget(alias)] = picture;
    images[key] = alias;
  }
  for (const [key, value] of Object.entries(images)) {
    if (isAlias(value)) images[key] = aliasOf(keyInStore(aliasTarget(value)));
    else if (keyInStore(key) !== key) {
      images[keyInStore(key)] = value;
      delete images[key];
    }
  }
}

/** By slot. */
const lastMoves = new Map<number, Promise<number>>();

/** Wait for this before reading the buckets. */
export const picturesMoved = (slot: number): Promise<unknown> | undefined => lastMoves.get(slot);

/**
 * Puts the pictures that the stored career has into their buckets, as far as these may take so much room. The others stay in
 * the career, which loses nothing. Returns the size of what has found no room all the same.
 */
export function movePictures(slot: number, carried: Readonly<ImageStore>, mayTake: MayTake): Promise<number> {
  const pictures = slotPictures(slot);
  const last = Promise.resolve(lastMoves.get(slot))
    .then(() => move(slot, pictures, carried, mayTake))
    .catch(() => 0);
  lastMoves.set(slot, last);
  return last;
}

type MayTake = (characters: number) => Promise<boolean>;

async function move(
  slot: number,
  pictures: SlotPictures,
  carried: Readonly<ImageStore>,
  mayTake: MayTake,
): Promise<number> {
  await slotClearing(slot);
  const { owed, stored } = pictures;
  for (const [key, value] of owed) if (isShownAgain(pictures, carried, key, value)) owed.delete(key);
  let refused = 0;
  for (const [bucket, part] of [carried, withoutPictures(carried)].flatMap(byBucket)) {
    // What has changed since comes with a later save.
    const patch = Object.fromEntries(
      Object.entries(part).filter(
        ([key, value]) => owed.get(key) === value && !isEarly(key, value, pictures),
      ),
    );
    const size = Object.values(patch).reduce((sum, value) => sum + (value?.length ?? 0), 0);
    if (slotPictures(slot) !== pictures) break;
    if (Object.keys(patch).length === 0 || !(await mayTake(size + sizeOfBucket(stored, bucket)))) continue;
    const isAvatarSafe = patch.avatar === undefined || (await writeAvatar(slot, patch.avatar));
    // Meanwhile, a picture may have been chosen again that this would replace.
    if (Object.entries(patch).some(([key, value]) => owed.get(key) !== value)) continue;
    const record = isAvatarSafe ? bucketRecord(slot, bucket) : avatarRecord(slot);
    if (isAvatarSafe && (await persistence.merge(record, patch)) === true) {
      for (const [key, value] of Object.entries(patch)) {
        if (value === null) stored.delete(key);
        else stored.set(key, storedSignature(value));
        if (owed.get(key) === value) owed.delete(key);
      }
    } else if (persistence.trouble(record) === 'full') refused += size;
    else if (persistence.trouble() === 'slow') break;
    // Leaves the phone time to react to the player. Hidden pages get no such pause: they may be ended at any moment.
    if (!isInBackground()) await wait(20);
  }
  return refused;
}

/** What may have had to wait for a picture. */
const withoutPictures = (images: Readonly<ImageStore>): ImageStore =>
  Object.fromEntries(Object.entries(images).filter(([, value]) => !isDataImage(value)));

/**
 * Whether the buckets would lose a picture too soon: an alias may replace the only copy of what it leads to, and works may
 * lead to a picture until their new one has found room.
 */
const isEarly = (key: string, value: string | null, { owed, stored }: SlotPictures): boolean =>
  isAlias(value)
    ? stored.has(key) && isDataImage(owed.get(aliasTarget(value)))
    : value === null && [...stored].some(([work, alias]) => alias === aliasOf(key) && owed.has(work));

/** A signature begins with the length of the picture. Everything else is kept whole. */
const sizeOfBucket = (stored: ReadonlyMap<string, string>, bucket: number): number =>
  [...stored]
    .filter(([key]) => bucketOf(key) === bucket)
    .reduce((sum, [, signature]) => sum + (Number.parseInt(signature, 10) || signature.length), 0);

/** The avatar is what players notice first, so it is read back before it counts as stored. */
async function writeAvatar(slot: number, avatar: string | null): Promise<boolean> {
  const record = avatarRecord(slot);
  if (avatar === null) return persistence.remove(record);
  return (await persistence.save(record, avatar)) === true && (await persistence.load(record)) === avatar;
}

/** Removes all pictures of a slot. No need to wait for it: later writes into the slot do that themselves. */
export function removeImageStore(slot: number): Promise<void> {
  forgetSlotPictures(slot);
  const removal = removeRecords([...imageRecords(slot), avatarRecord(slot)]);
  clearingSlot(slot, removal);
  return removal;
}

async function removeRecords(keys: string[]): Promise<void> {
  for (const key of keys) await persistence.remove(key);
}
