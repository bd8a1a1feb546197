import { isRecord, type JsonRecord } from '../../platform/store/json';
import type { Career } from '../record/career';
import { forgetEmptied, lacksPicture } from '../record/fill';
import { currentSlot } from '../slots/app-state';
import { state } from '../state';
import { steps } from '../steps';
import { putKnownPicturesBack } from './chart-pictures';
import { type ImageStore, pictureUnder } from './picture';
import {
  galleries,
  galleryKey,
  isPathKey,
  listedPictures,
  npcKey,
  PICTURE_MAPS,
  placeUnder,
  recordsOf,
  SINGLE_PICTURES,
} from './picture-places';
import { loadImageStore } from './read-pictures';
import { slotPictures } from './stored-pictures';

/**
 * Runs when the running career has its pictures again. `npcEdits` says whether the artists whom the player edited got
 * theirs back.
 */
export const imagesRestored = steps<[{ npcEdits: boolean }]>('pictures restored');

/**
 * Loads the stored pictures of the running career, and puts those back that it `shows`. False if another career was opened
 * meanwhile. Pictures that can't be read stay empty.
 */
export async function rehydrateImages(
  slot: number,
  shows = (stored: ImageStore): ImageStore => stored,
): Promise<boolean> {
  const career = state as Career & JsonRecord;
  const isPlayed = () =>
    state === career && currentSlot() === slot && Number(career.saveSlot ?? slot) === slot;

  slotPictures(slot).isWhole = true;
  const images = shows((await loadImageStore(slot, career).catch(() => null)) ?? {});
  if (!isPlayed()) return false;
  console.info(`[CVT] rehydrate: loaded ${Object.keys(images).length} images from store`);
  imagesRestored.run(putPicturesBack(career, images));
  if (slotPictures(slot).isWhole) forgetEmptied();
  return true;
}

/**
 * Puts stored pictures into a career that was read without them. Saving left null where it took one out, and only those
 * places are filled: anything else there is newer than the stored picture.
 */
function putPicturesBack(career: JsonRecord, images: ImageStore): { npcEdits: boolean } {
  const fill = (holder: unknown, field: string | number, key: string) => {
    if (typeof holder !== 'object' || holder === null) return;
    if (!lacksPicture(holder, field)) return;
    const picture = pictureUnder(images, key);
    if (picture) (holder as JsonRecord)[field] = picture;
  };

  for (const { record, field, key } of SINGLE_PICTURES) fill(record ? career[record] : career, field, key);
  for (const [record, kind] of PICTURE_MAPS) {
    for (const field of Object.keys(career[record] ?? {})) fill(career[record], field, `${kind}:${field}`);
  }
  for (const { list, from, to, keyOf } of listedPictures()) {
    for (const record of recordsOf(career, list)) {
      const key = from.some((field) => lacksPicture(record, field)) && keyOf(record, career);
      const picture = key && pictureUnder(images, key);
      if (picture) for (const field of to) record[field] ||= picture;
    }
  }
  for (const [list, kind] of galleries()) {
    for (const record of recordsOf(career, list)) {
      if (!Array.isArray(record.images)) continue;
      for (const index of record.images.keys()) fill(record.images, index, galleryKey(kind, record, index));
    }
  }
  for (const key of Object.keys(images).filter(isPathKey)) {
    const place = placeUnder(key, career);
    if (place) fill(...place, key);
  }
  putKnownPicturesBack(career.chartHistory, images);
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
