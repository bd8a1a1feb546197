import { isRecord, type JsonRecord } from '../../platform/store/json';
import { type ImageStore, pictureUnder } from './picture';
import {
  CAROUSELS,
  carouselKey,
  isPathKey,
  LISTED_PICTURES,
  npcKey,
  PICTURE_MAPS,
  placeUnder,
  recordsOf,
  SINGLE_PICTURES,
} from './picture-places';

/**
 * Puts stored pictures into a career that was read without them. Saving leaves null exactly where it took a picture
 * out, and only there one comes back: anything else is newer than what may still be stored under the same key.
 */
export function putPicturesBack(career: JsonRecord, images: ImageStore): { npcEdits: boolean } {
  const fill = (holder: unknown, field: string | number, key: string) => {
    if (typeof holder !== 'object' || holder === null) return;
    const record = holder as JsonRecord;
    if (record[field] === null) record[field] = pictureUnder(images, key);
  };

  for (const { record, field, key } of SINGLE_PICTURES) fill(record ? career[record] : career, field, key);
  for (const [record, kind] of PICTURE_MAPS) {
    for (const field of Object.keys(career[record] ?? {})) fill(career[record], field, `${kind}:${field}`);
  }
  for (const { list, from, to, keyOf } of LISTED_PICTURES) {
    for (const record of recordsOf(career, list)) {
      const key = from.some((field) => record[field] === null) && keyOf(record, career);
      const picture = key && pictureUnder(images, key);
      if (picture) for (const field of to) record[field] ??= picture;
    }
  }
  for (const [list, kind] of CAROUSELS) {
    for (const record of recordsOf(career, list)) {
      if (!Array.isArray(record.images)) continue;
      for (const index of record.images.keys()) fill(record.images, index, carouselKey(kind, record, index));
    }
  }
  for (const key of Object.keys(images).filter(isPathKey)) {
    const place = placeUnder(key, career);
    if (place) fill(...place, key);
  }
  return { npcEdits: putNpcPicturesBack(career, images) };
}

function putNpcPicturesBack({ npcEdits }: JsonRecord, images: ImageStore): boolean {
  let changed = false;
  for (const [name, edit] of Object.entries(isRecord(npcEdits) ? npcEdits : {})) {
    const picture = pictureUnder(images, npcKey(name));
    if (!picture || !isRecord(edit)) continue;
    for (const holder of [edit, edit.obj]) {
      if (!isRecord(holder) || holder.pic) continue;
      holder.pic = picture;
      changed = true;
    }
  }
  return changed;
}
