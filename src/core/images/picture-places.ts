import { isRecord, type JsonRecord } from '../../platform/store/json';
import { recordLists } from '../record/career-lists';
import type { ListPicture } from '../record/list-pictures';

/**
 * Where pictures stand in a career, and the key of each one in the image store. Saving takes them out and loading puts
 * them back by these tables. Stored careers use the keys, so they never change.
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

/** Single pictures. Without a `record`, the field is one of the career itself. */
export const SINGLE_PICTURES: readonly { record?: string; field: string; key: string }[] = [
  { field: 'avatar', key: 'avatar' },
  { field: 'avatarMotion', key: 'avatarMotion' },
  { field: 'profilePic', key: 'soundifyPfp' },
  { field: 'merchBannerImg', key: 'merchBanner' },
  { record: 'settings', field: 'homeBgImage', key: 'homeBackground' },
];

/** Records in which every field is a picture. */
export const PICTURE_MAPS: readonly [record: string, kind: string][] = [
  ['platformAvatars', 'platformAvatar'],
  ['platformMotions', 'platformMotion'],
];

export const npcKey = (name: string): string => `npc:${name}`;

const ANYWHERE = 'generic:';

/**
 * One step on the way to a picture: a field, a position in a list, or the id of a list's record. Ids are better than
 * positions, which change with every new entry: if the game is killed halfway through a save, pictures would end up in
 * the wrong records.
 */
export type Step = string | number | { id: unknown };

/** The key of a picture in any place that the tables don't name: the steps that lead to it from the career. */
export const pathKey = (path: Step[]): string => ANYWHERE + JSON.stringify(path);

export const isPathKey = (key: string): boolean => key.startsWith(ANYWHERE);

/** The record or list that holds the picture, and the last step to it. Null if the career no longer has that place. */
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
    // The key may come from a file, so it must not reach anything outside the career.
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
