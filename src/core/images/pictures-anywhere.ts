import type { JsonRecord } from '../../platform/store/json';
import { fieldText, joinFields, simpleFieldsText } from '../slots/career-text';
import { type ImageStore, isDataImage } from './picture';
import { pathKey, type Step } from './picture-places';

const DEEPEST = 24;

type Holder = JsonRecord | unknown[];

/** The way from the career down to the record that is being looked through. */
interface Walk {
  images: ImageStore;
  path: (string | number)[];
  holders: Holder[];
  /** A copy for each of `holders`, made when something in it first changes. */
  drafts: (Holder | undefined)[];
  /** Copies that are finished. A record that stands in two places must still be one record in the copy. */
  copies: Map<Holder, Holder>;
}

/** Fields that held pictures last time. These are searched at once instead of being written as text first. */
const withPictures = new Set<string>();

/**
 * Writes the career as text, and moves any pictures left in it to `images`, with the way to them as key. Only records
 * that hold a picture are copied. Most fields hold none, and searching their text shows that faster than looking at
 * every value.
 */
export function writeWithoutPictures(career: JsonRecord, images: ImageStore): string[] | null {
  const walk: Walk = { images, path: [], holders: [career], drafts: [career], copies: new Map() };
  const fields: (string[] | null)[] = [];
  const simple: JsonRecord = {};
  for (const name of Object.keys(career)) {
    if (typeof career[name] !== 'object' && !isDataImage(career[name])) {
      simple[name] = career[name];
      continue;
    }
    let text = withPictures.has(name) ? null : fieldText(name, career[name], showsPicture);
    if (!text) {
      const value = career[name];
      if (mayHoldPicture(value)) look(walk, value, name, 0);
      if (career[name] === value) withPictures.delete(name);
      else withPictures.add(name);
      text = fieldText(name, career[name]);
    }
    fields.push(text);
  }
  return joinFields([simpleFieldsText(simple), ...fields]);
}

function showsPicture(json: string): boolean {
  for (let start = json.indexOf('data:'); start >= 0; start = json.indexOf('data:', start + 1)) {
    if (json[start - 1] !== '"') continue;
    let end = start;
    do end = json.indexOf('"', end + 1);
    while (json[end - 1] === '\\');
    if (isDataImage(json.slice(start, end))) return true;
  }
  return false;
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

/** Called for every value of a career. This quick test spares most of them the slower one. */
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
