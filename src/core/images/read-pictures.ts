import { isRecord, type JsonRecord } from '../../platform/store/json';
import { loadPatiently, persistence } from '../../platform/store/store';
import { slotClearing } from '../slots/career-store';
import { wait } from '../wait';
import { type ImageStore, imageSignature, isDataImage } from './picture';
import { listedPictures, recordsOf } from './picture-places';
import {
  avatarRecord,
  bucketOf,
  bucketRecord,
  imageRecords,
  legacyRecord,
  slotPictures,
  storedSignature,
} from './stored-pictures';
import { picturesMoved } from './write-pictures';

/**
 * An older game set this in the avatar's bucket if the avatar's own record could not be written. It holds the signature of
 * the old picture in that record: as long as the record still matches it, the avatar in the bucket is the newer one.
 */
const OUTDATED_AVATAR = 'outdatedAvatar';

/**
 * All pictures of a slot, with those that only its career has. Null if there are none. Pictures that `career` should have
 * but lacks are also looked for in older copies.
 */
export async function loadImageStore(slot: number, career?: object): Promise<ImageStore | null> {
  await slotClearing(slot);
  await picturesMoved(slot);
  const pictures = slotPictures(slot);
  const avatar = await loadPatiently(avatarRecord(slot), [150, 150]);
  const [legacy, ...buckets] = await readRecords(imageRecords(slot));
  if (slotPictures(slot) !== pictures) return null;
  const { [OUTDATED_AVATAR]: outdated, ...stored }: ImageStore = Object.assign(
    {},
    ...[legacy, ...buckets].filter(isRecord),
  );
  const own = isDataImage(avatar) && outdated !== imageSignature(avatar) ? avatar : null;
  if (own) stored.avatar ??= own;
  const { owed } = pictures;
  const wasRead = (key: string) => buckets[bucketOf(key)] !== undefined;
  for (const [key, value] of owed) if (wasRead(key) && (stored[key] ?? null) === value) owed.delete(key);
  pictures.stored = new Map(
    Object.entries(stored).flatMap(([key, value]) => (value ? [[key, storedSignature(value)]] : [])),
  );
  const images: ImageStore = { ...stored, ...(own && { avatar: own }), ...Object.fromEntries(owed) };
  pictures.isWhole &&=
    buckets.every(isRecord) ||
    (persistence.knowsWhatIsMissing() && ![avatar, legacy, ...buckets].includes(undefined));

  // What can't be read for a moment isn't lost, and newer than its older copy.
  const isLost = (key: string) => !(key in images) && wasRead(key);
  const lost = career ? expectedKeys({ ...career }).filter(isLost) : [];
  if (lost.length > 0) await addOlderCopies(slot, lost, images).catch(() => {});
  if (isRecord(career) && career.avatar === null && !('avatar' in images) && avatar !== undefined) {
    const older = await persistence.loadRecovery(avatarRecord(slot)).catch(() => null);
    if (isDataImage(older)) images.avatar = older;
  }
  const found = Object.entries(images).filter(([, value]) => value);
  return found.length > 0 ? Object.fromEntries(found) : null;
}

/** One after the other, so that the phone never has to carry several large replies at once. */
async function readRecords(keys: string[]): Promise<unknown[]> {
  const records: unknown[] = [];
  for (const key of keys) {
    const record = await loadPatiently(key, [120]);
    records.push(record);
    if (record) await wait(10);
  }
  return records;
}

/** Pictures that the player removed stay removed. */
async function addOlderCopies(slot: number, lost: readonly string[], images: ImageStore): Promise<void> {
  const buckets = new Set(lost.map(bucketOf));
  for (const record of [legacyRecord(slot), ...[...buckets].map((bucket) => bucketRecord(slot, bucket))]) {
    const older = await persistence.loadRecovery(record);
    for (const [key, value] of Object.entries(isRecord(older) ? older : {})) {
      if (typeof value === 'string' && !(key in images)) images[key] = value;
    }
    await wait(20);
  }
}

/** Keys of pictures that are missing although such records usually have one. */
function expectedKeys(career: JsonRecord): string[] {
  const keys: string[] = [];
  for (const { list, from, keyOf, isExpected } of listedPictures()) {
    if (!isExpected) continue;
    for (const record of recordsOf(career, list)) {
      if (!isExpected(record) || from.some((field) => record[field])) continue;
      const key = keyOf(record, career);
      if (key) keys.push(key);
    }
  }
  return keys;
}
