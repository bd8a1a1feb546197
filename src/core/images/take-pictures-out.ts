import { isRecord, type JsonRecord } from '../../platform/store/json';
import { storedDay } from '../game-date';
import { asStored } from '../record/fill';
import { issueKey } from '../record/press';
import { shortenLists } from '../record/slim-copy';
import { withoutKnownPictures } from './chart-pictures';
import { type ImageStore, isDataImage, shareEqualPictures } from './picture';
import {
  galleries,
  galleryKey,
  listedPictures,
  npcKey,
  PICTURE_MAPS,
  SINGLE_PICTURES,
} from './picture-places';
import { writeWithoutPictures } from './pictures-anywhere';

interface SplitCareer {
  slim: JsonRecord;
  images: ImageStore;
  /** `slim` as JSON, in pieces. Null if it can't be written. */
  text: string[] | null;
}

/**
 * Takes a career apart for storage: the record without pictures and with shorter histories, and the pictures by key.
 * The career itself stays as it is, but `slim` shares records with it: keep the text, or copy it at once.
 */
export const splitStateForSave = (career: object): SplitCareer => asStored(() => split(career));

function split(career: object): SplitCareer {
  const images: ImageStore = {};
  let slim: JsonRecord = { ...career };

  /** The record without the pictures in these fields. It is copied only if it has any. */
  function without<Holder extends object>(
    holder: Holder,
    fields: readonly (keyof Holder)[],
    keyOf: (field: keyof Holder) => string | null,
  ): Holder {
    let rest = holder;
    for (const field of fields) {
      const picture = holder[field];
      if (!isDataImage(picture)) continue;
      const key = keyOf(field);
      if (key !== null) images[key] = picture;
      if (rest === holder) rest = (Array.isArray(holder) ? [...holder] : { ...holder }) as Holder;
      rest[field] = null as never;
    }
    return rest;
  }

  for (const { record, field, key } of SINGLE_PICTURES) {
    if (record) changeRecord(slim, record, (holder) => without(holder, [field], () => key));
    else slim = without(slim, [field], () => key);
  }
  for (const [record, kind] of PICTURE_MAPS) {
    changeRecord(slim, record, (map) => without(map, Object.keys(map), (field) => `${kind}:${field}`));
  }

  // A magazine cover is stored under its issue, so that it is still found when the issue is shared.
  changeEach(slim, 'magazineIssues', (issue) =>
    isDataImage(issue.cover) ? { ...issue, mediaKey: issueKey(issue) } : issue,
  );
  for (const { list, from, keyOf } of listedPictures()) {
    changeEach(slim, list, (record) => without(record, from, () => keyOf(record, slim)));
  }
  for (const [list, kind] of galleries()) {
    changeEach(slim, list, (record) => {
      if (!Array.isArray(record.images)) return record;
      const pictures = record.images;
      const rest = without(pictures, [...pictures.keys()], (index) =>
        galleryKey(kind, record, Number(index)),
      );
      return rest === pictures ? record : { ...record, images: rest };
    });
  }
  // A pressing shows its design; the picture of the sleeve is another copy of that.
  changeEach(slim, 'merch', (item) =>
    changedRecord(item, 'vinylData', (vinyl) => without(vinyl, ['coverArt'], () => null)),
  );

  changeRecord(slim, 'npcEdits', (edits) => {
    const rest = { ...edits };
    for (const name of Object.keys(edits)) {
      // An edited artist may have a picture in the edit and in a copy of the artist. The one in the edit is right, so
      // it is taken last.
      const key = () => npcKey(name);
      changeRecord(rest, name, (edit) =>
        without(
          changedRecord(edit, 'obj', (artist) => without(artist, ['pic'], key)),
          ['pic'],
          key,
        ),
      );
    }
    return rest;
  });

  shortenLists(slim);
  changeRecord(slim, 'chartHistory', (charts) => withoutKnownPictures(charts, images));
  // As text: a single Date in the career makes the browser write all of it at half the speed.
  if (slim.date instanceof Date) slim.date = storedDay(slim.date);
  const text = writeWithoutPictures(slim, images);
  shareEqualPictures(images);
  return { slim, images, text };
}

type Change = (record: JsonRecord) => JsonRecord;

function changeRecord(holder: JsonRecord, field: string, change: Change): void {
  const record = holder[field];
  if (isRecord(record)) holder[field] = change(record);
}

/** The same for a record that must not be changed: returns a copy if something is different. */
function changedRecord(holder: JsonRecord, field: string, change: Change): JsonRecord {
  const record = holder[field];
  if (!isRecord(record)) return holder;
  const changed = change(record);
  return changed === record ? holder : { ...holder, [field]: changed };
}

function changeEach(career: JsonRecord, list: string, change: Change): void {
  const records = career[list];
  if (!Array.isArray(records)) return;
  let changed: unknown[] | undefined;
  for (let at = 0; at < records.length; at++) {
    const record = records[at];
    const rest = isRecord(record) ? change(record) : record;
    if (rest === record) continue;
    changed ??= [...records];
    changed[at] = rest;
  }
  if (changed) career[list] = changed;
}
