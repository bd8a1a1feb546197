import { isRecord, type JsonRecord } from '../../platform/store/json';
import { recordLists } from '../record/career-lists';
import type { ListPicture } from '../record/list-pictures';

/**
 * Where the pictures of a career stand and under which key the image store keeps them. Saving takes them out and
 * loading puts them back by the same tables. The keys are those of stored careers and never change.
 */

/** The pictures that the records of lists may carry. */
export const listedPictures = (): (ListPicture & { list: string })[] =>
  recordLists.flatMap(({ name, rules }) =>
    (rules.pictures ?? []).map((picture) => ({ ...picture, list: name })),
  );

/** Lists whose records may carry several pictures in `images`. */
export const galleries = (): [list: string, kind: string][] =>
  recordLists.flatMap(({ name, rules }) => (rules.gallery ? [[name, rules.gallery]] : []));

export function recordsOf(career: JsonRecord, list: string): JsonRecord[] {
  const records = career[list];
  return Array.isArray(records) ? records.filter(isRecord) : [];
}

export const galleryKey = (kind: string, record: JsonRecord, index: number): string =>
  `${kind}:${record.id}:img${index}`;

/** Single pictures. Those without a record stand in the career itself. */
export const SINGLE_PICTURES: readonly { record?: string; field: string; key: string }[] = [
  { field: 'avatar', key: 'avatar' },
  { field: 'avatarMotion', key: 'avatarMotion' },
  { field: 'profilePic', key: 'soundifyPfp' },
  { field: 'merchBannerImg', key: 'merchBanner' },
  { record: 'settings', field: 'homeBgImage', key: 'homeBackground' },
];

/** Records that hold one picture a field. */
export const PICTURE_MAPS: readonly [record: string, kind: string][] = [
  ['platformAvatars', 'platformAvatar'],
  ['platformMotions', 'platformMotion'],
];

export const npcKey = (name: string): string => `npc:${name}`;

const ANYWHERE = 'generic:';

/**
 * A field, a position in a list, or the record of a list by its id: positions change with every new entry, and the
 * game may be killed when only half of the pictures have followed.
 */
export type Step = string | number | { id: unknown };

/** For a picture in any other place: the steps that lead to it from the career. */
export const pathKey = (path: Step[]): string => ANYWHERE + JSON.stringify(path);

export const isPathKey = (key: string): boolean => key.startsWith(ANYWHERE);

/** The record or list that a path leads into, with the last step. Nothing when the career has no such place now. */
export function placeUnder(key: string, career: object): [holder: JsonRecord, field: string] | null {
  let path: unknown;
  try {
    path = JSON.parse(key.slice(ANYWHERE.length));
  } catch {
    return null;
  }
  if (!Array.isArray(path)) return null;
  let place: [holder: JsonRecord, field: string] | null = null;
  let holder: unknown = career;
  for (const step of path) {
    if (typeof holder !== 'object' || holder === null) return null;
    const field = fieldOf(holder, step);
    // The path comes from a file: it must not lead out of the career.
    if (!Object.hasOwn(holder, field) || ['__proto__', 'prototype', 'constructor'].includes(field))
      return null;
    place = [holder as JsonRecord, field];
    holder = place[0][field];
  }
  return place;
}

function fieldOf(holder: object, step: unknown): string {
  if (!isRecord(step)) return String(step);
  return String(Array.isArray(holder) ? holder.findIndex((record) => record?.id === step.id) : -1);
}
