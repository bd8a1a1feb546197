import { isRecord } from '../../platform/store/json';
import { loadPatiently, persistence } from '../../platform/store/store';
import { slotClearing } from '../saving/slot-clearing';
import { wait } from '../wait';
import { avatarRecord, imageRecords, OUTDATED_AVATAR } from './buckets';
import { type ImageStore, imageSignature, isDataImage } from './picture';
import { recoverPictures } from './recover-pictures';
import { slotPictures, storedSignature } from './slot-pictures';
import { mergeImageStore } from './write-images';

/** All pictures of a slot, those included that are still on their way to the store. Null when it has none. */
export async function loadImageStore(slot: number): Promise<ImageStore | null> {
  await slotClearing(slot);
  const pictures = slotPictures(slot);
  const owedBefore = [...pictures.owed];

  const found = new Map<string, string>();
  const removed = new Set<string>();
  const apply = (entries: Iterable<[string, unknown]>) => {
    for (const [key, value] of entries) {
      if (typeof value === 'string' && value) {
        found.set(key, value);
        removed.delete(key);
      } else if (value === null) {
        found.delete(key);
        removed.add(key);
      }
    }
  };

  const [avatar, legacy, ...buckets] = await readRecords([avatarRecord(slot), ...imageRecords(slot)]);
  for (const record of [legacy, ...buckets]) if (isRecord(record)) apply(Object.entries(record));
  if (isDataImage(avatar) && found.get(OUTDATED_AVATAR) !== imageSignature(avatar))
    found.set('avatar', avatar);
  found.delete(OUTDATED_AVATAR);
  // A write that was confirmed meanwhile may have come after its record was read.
  apply(owedBefore);
  apply(pictures.owed);
  await recoverPictures(slot, found, removed).catch(() => {});

  if (slotPictures(slot) !== pictures) return null;
  pictures.stored = new Map([...found].map(([key, value]) => [key, storedSignature(value)]));
  pictures.isWhole =
    buckets.every(isRecord) || (persistence.knowsWhatIsMissing() && !buckets.includes(undefined));
  if (pictures.owed.size > 0) setTimeout(() => writeAgain(slot), 0);
  return found.size > 0 ? Object.fromEntries(found) : null;
}

const writeAgain = (slot: number) => mergeImageStore(slot, Object.fromEntries(slotPictures(slot).owed));

/** One after the other, so that the phone never carries more than one reply at a time. */
async function readRecords(keys: string[]): Promise<unknown[]> {
  const records: unknown[] = [];
  for (const key of keys) {
    const record = await loadPatiently(key, [120]);
    records.push(record);
    if (record) await wait(10);
  }
  return records;
}
