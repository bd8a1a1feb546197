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
  OUTDATED_AVATAR,
  slotPictures,
  storedSignature,
} from './stored-pictures';
import { mergeImageStore, saveImageStore } from './write-pictures';

/**
 * All pictures of a slot, including those still on their way to the store. Null if there are none. Pictures that
 * `career` should have but lacks are also looked for in older copies.
 */
export async function loadImageStore(slot: number, career?: object): Promise<ImageStore | null> {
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

  const avatar = await loadPatiently(avatarRecord(slot), [150, 150]);
  const [legacy, ...buckets] = await readRecords(imageRecords(slot));
  for (const record of [legacy, ...buckets]) if (isRecord(record)) apply(Object.entries(record));
  if (isDataImage(avatar) && found.get(OUTDATED_AVATAR) !== imageSignature(avatar))
    found.set('avatar', avatar);
  found.delete(OUTDATED_AVATAR);
  // A write may have been confirmed after its record was read.
  apply(owedBefore);
  apply(pictures.owed);
  if (career) await recoverPictures(slot, { ...career }, found, removed).catch(() => {});

  if (slotPictures(slot) !== pictures) return null;
  pictures.stored = new Map([...found].map(([key, value]) => [key, storedSignature(value)]));
  pictures.isWhole =
    buckets.every(isRecord) || (persistence.knowsWhatIsMissing() && !buckets.includes(undefined));
  if (pictures.owed.size > 0) setTimeout(() => writeAgain(slot), 0);
  return found.size > 0 ? Object.fromEntries(found) : null;
}

const writeAgain = (slot: number) => mergeImageStore(slot, Object.fromEntries(slotPictures(slot).owed));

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

/** Looks for lost pictures in the older copies that the store keeps. Pictures that the player removed stay removed. */
async function recoverPictures(
  slot: number,
  career: JsonRecord,
  found: Map<string, string>,
  removed: ReadonlySet<string>,
): Promise<void> {
  const isMissing = (key: string) => !found.has(key) && !removed.has(key);
  const buckets = new Set(expectedKeys(career).filter(isMissing).map(bucketOf));
  if (buckets.size === 0) return;

  const recoverFrom = async (record: string) => {
    const older = await persistence.loadRecovery(record);
    const missed: ImageStore = {};
    for (const [key, value] of Object.entries(isRecord(older) ? older : {})) {
      if (typeof value !== 'string' || !value || !isMissing(key)) continue;
      found.set(key, value);
      missed[key] = value;
    }
    if (Object.keys(missed).length > 0) await saveImageStore(slot, missed);
  };
  await recoverFrom(legacyRecord(slot));
  for (const bucket of [...buckets].sort((a, b) => a - b)) {
    await recoverFrom(bucketRecord(slot, bucket));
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
