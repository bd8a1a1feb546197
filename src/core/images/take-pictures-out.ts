import { isRecord, type JsonRecord } from '../../platform/store/json';
import { storedDay } from '../game-date';
import { issueKey } from '../record/press';
import { shortenLists } from '../saving/slim-copy';
import { withoutKnownPictures } from './chart-pictures';
import { type ImageStore, isDataImage, shareEqualPictures } from './picture';
import {
  galleries,
  galleryKey,
  listedPictures,
  npcKey,
  PICTURE_MAPS,
  pathKey,
  SINGLE_PICTURES,
  type Step,
} from './picture-places';

/**
 * Takes a career apart for storage: the record without pictures and with shorter histories, and the pictures by key.
 * The career itself stays as it is, but `slim` shares records with it: write it as text at once, or copy it.
 */
export function splitStateForSave(career: object): { slim: JsonRecord; images: ImageStore } {
  const images: ImageStore = {};
  let slim: JsonRecord = { ...career };

  /** The holder without the pictures in these fields: a copy if there were any, else the holder itself. */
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
      Object.assign(rest, { [field]: null });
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

  // The key of a magazine cover goes with the issue, so that it still fits when the issue is shared.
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
  // A pressing shows its design; the sleeve is another copy of it.
  changeEach(slim, 'merch', (item) =>
    changedRecord(item, 'vinylData', (vinyl) => without(vinyl, ['coverArt'], () => null)),
  );

  changeRecord(slim, 'npcEdits', (edits) => {
    const rest = { ...edits };
    for (const name of Object.keys(edits)) {
      // The picture of the edit itself wins over the one in its copy of the artist, so it is taken last.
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
  slim = withoutOtherPictures(slim, images);
  // As text: one Date makes the browser write the whole career at half the speed.
  if (slim.date instanceof Date) slim.date = storedDay(slim.date);
  shareEqualPictures(images);
  return { slim, images };
}

type Change = (record: JsonRecord) => JsonRecord;

function changeRecord(holder: JsonRecord, field: string, change: Change): void {
  const record = holder[field];
  if (isRecord(record)) holder[field] = change(record);
}

/** The same for a holder that may not be touched: a copy when something changed. */
function changedRecord(holder: JsonRecord, field: string, change: Change): JsonRecord {
  const record = holder[field];
  if (!isRecord(record)) return holder;
  const changed = change(record);
  return changed === record ? holder : { ...holder, [field]: changed };
}

function changeEach(career: JsonRecord, list: string, change: Change): void {
  const records = career[list];
  if (Array.isArray(records))
    career[list] = records.map((record) => (isRecord(record) ? change(record) : record));
}

const DEEPEST = 24;

type Holder = JsonRecord | unknown[];

/** From the career down to the record that is being looked through. */
interface Walk {
  images: ImageStore;
  path: (string | number)[];
  holders: Holder[];
  /** Copies of the holders, once something in them has changed. */
  drafts: (Holder | undefined)[];
  /** Finished copies: a record that stands in two places stays one. */
  copies: Map<Holder, Holder>;
}

/**
 * The career without the pictures that stand anywhere in it; they go into `images` under their paths. Only records
 * with a picture inside are copied. Everything else stands in the result as it is, so that a career of a hundred
 * thousand records costs one quick look.
 */
function withoutOtherPictures(career: JsonRecord, images: ImageStore): JsonRecord {
  const walk: Walk = { images, path: [], holders: [], drafts: [], copies: new Map() };
  return cleared(walk, career, 0) as JsonRecord;
}

function cleared(walk: Walk, holder: Holder, depth: number): Holder {
  const copy = walk.copies.get(holder);
  if (copy) return copy;
  if (depth > DEEPEST) return holder;
  for (let above = depth - 1; above >= 0; above--) {
    if (walk.holders[above] === holder) return draft(walk, above);
  }

  walk.holders[depth] = holder;
  walk.drafts[depth] = undefined;
  if (Array.isArray(holder)) {
    for (let index = 0; index < holder.length; index++) {
      const value = holder[index];
      if (mayHoldPicture(value)) look(walk, value, index, depth);
    }
  } else {
    for (const field in holder) {
      const value = holder[field];
      if (mayHoldPicture(value)) look(walk, value, field, depth);
    }
  }
  const changed = walk.drafts[depth];
  if (changed) walk.copies.set(holder, changed);
  return changed ?? holder;
}

/** Asked of every value of a career, so that only the few that matter cost a call. */
function mayHoldPicture(value: unknown): value is Holder | string {
  return typeof value === 'object' ? value !== null : isDataImage(value);
}

function look(walk: Walk, value: Holder | string, field: string | number, depth: number): void {
  walk.path[depth] = field;
  let rest: Holder | null = null;
  if (typeof value === 'string') walk.images[keyAt(walk, depth)] = value;
  else rest = cleared(walk, value, depth + 1);
  if (rest !== value) (draft(walk, depth) as JsonRecord)[field] = rest;
}

function keyAt({ images, path, holders }: Walk, depth: number): string {
  const positions = path.slice(0, depth + 1);
  const steps = positions.map((field, at): Step => {
    const record = at < depth && typeof field === 'number' ? (holders[at + 1] as JsonRecord) : null;
    return typeof record?.id === 'number' || typeof record?.id === 'string' ? { id: record.id } : field;
  });
  const key = pathKey(steps);
  // Two records of a list may have the same id.
  return key in images ? pathKey(positions) : key;
}

function draft({ holders, drafts }: Walk, depth: number): Holder {
  const holder = holders[depth]!;
  drafts[depth] ??= Array.isArray(holder) ? [...holder] : { ...holder };
  return drafts[depth];
}
