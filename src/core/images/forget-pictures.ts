import type { JsonRecord } from '../../platform/store/json';
import { currentSlot } from '../slots/app-state';
import { state } from '../state';
import { galleries, galleryKey, listedPictures, recordsOf } from './picture-places';
import { slotPictures } from './stored-pictures';

/**
 * Wraps code that removes records for good. Their pictures leave the store with a later save, when no past week shows
 * them any more.
 */
export function forgettingPictures(remove: () => void): void {
  const before = pictureKeys();
  remove();
  const left = pictureKeys();
  const { stored, owed, isWhole, removed } = slotPictures(currentSlot());
  const isKnown = (key: string) => !isWhole || stored.has(key) || owed.has(key);
  for (const key of before) if (!left.has(key) && isKnown(key)) removed.add(key);
}

/** All keys under which records of the career may have pictures. */
function pictureKeys(): Set<string> {
  const career: JsonRecord = { ...state };
  const keys = new Set<string>();
  for (const { list, keyOf } of listedPictures()) {
    for (const record of recordsOf(career, list)) {
      const key = keyOf(record, career);
      if (key !== null) keys.add(key);
    }
  }
  for (const [list, kind] of galleries()) {
    for (const record of recordsOf(career, list)) {
      const { length } = Array.isArray(record.images) ? record.images : [];
      for (let index = 0; index < length; index++) keys.add(galleryKey(kind, record, index));
    }
  }
  return keys;
}
