/*
 * Fills gaps in a slot's pictures from older copies of its records. The running career tells which
 * keys should have a picture, the missing ones give the buckets worth reading, and what turns up
 * goes into the caller's `found` map and back into the store.
 */
import { isRecord, type JsonRecord } from '../../platform/store/json';
import { persistence } from '../../platform/store/store';
import { state } from '../state';
import { wait } from '../wait';
import { bucketOf, bucketRecord, legacyRecord } from './buckets';
import type { ImageStore } from './picture';
import { LISTED_PICTURES, recordsOf } from './picture-places';
import { runsInSlot } from './runs-in-slot';
import { saveImageStore } from './write-images';

const EXPECTED = ['songs', 'projects', 'videos', 'instapicPosts', 'tiktokVideos', 'posts'];

/**
 * Looks for artwork that the running career misses in the older copies that the store keeps, and brings what it
 * finds back. What the player removed stays removed.
 */
export async function recoverPictures(
  slot: number,
  found: Map<string, string>,
  removed: ReadonlySet<string>,
): Promise<void> {
  // The expected keys come from `state`, so for any other slot they would belong to the wrong
  // career.
  if (!runsInSlot(state, slot)) return;
  const isMissing = (key: string) => !found.has(key) && !removed.has(key);
  const buckets = new Set(
    expectedKeys({ ...state })
      .filter(isMissing)
      .map(bucketOf),
  );
  if (buckets.size === 0) return;

  const recoverFrom = async (record: string) => {
    const older = await persistence.loadRecovery(record);
    const missed: ImageStore = {};
    for (const [key, value] of Object.entries(isRecord(older) ? older : {})) {
      // Any missing key comes back, not just an expected one. The legacy record is read first and
      // wins over the buckets, since `found` has its keys from then on.
      if (typeof value !== 'string' || !value || !isMissing(key)) continue;
      found.set(key, value);
      missed[key] = value;
    }
    // `found` is filled before this write, so a failed save ends the recovery but leaves the
    // caller the pictures found so far.
    if (Object.keys(missed).length > 0) await saveImageStore(slot, missed);
  };
  await recoverFrom(legacyRecord(slot));
  for (const bucket of [...buckets].sort((a, b) => a - b)) {
    await recoverFrom(bucketRecord(slot, bucket));
    await wait(20);
  }
}

/** Keys of the records without a picture that usually have one. */
function expectedKeys(career: JsonRecord): string[] {
  const keys: string[] = [];
  for (const { list, from, keyOf } of LISTED_PICTURES) {
    if (!EXPECTED.includes(list)) continue;
    for (const record of recordsOf(career, list)) {
      // A post without `mediaKey` isn't expected to have a picture.
      const isTextAlone = list === 'posts' && !record.mediaKey;
      if (isTextAlone || from.some((field) => record[field])) continue;
      const key = keyOf(record, career);
      if (key) keys.push(key);
    }
  }
  return keys;
}
