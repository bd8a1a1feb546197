import { isRecord } from '../../platform/store/json';
import { deviceMemory } from '../../platform/tab-memory';
import { now } from '../clock';
import { aliasTarget, type ImageStore, isAlias } from '../images/picture';
import { timelineOf, weeksOnTheWay } from './timeline';

/**
 * Past weeks are kept without their pictures. So a picture that the career doesn't show any more stays in the store as
 * long as there is a week from before.
 */

/** The moments at which pictures were first missing, by key. */
type Missing = Record<string, number>;

const listName = (slot: number): string => `cvt_mogul_timeline_${slot}_pictures`;

function readMissing(slot: number): Missing {
  try {
    const missing = JSON.parse(deviceMemory.get(listName(slot)) ?? '{}');
    return isRecord(missing) ? (missing as Missing) : {};
  } catch {
    return {};
  }
}

/** The pictures that neither the career nor a past week needs. `images` are those that the career shows now. */
export function takeUnneededPictures(
  slot: number,
  images: Readonly<ImageStore>,
  unshown: ReadonlySet<string>,
): string[] {
  const missing = readMissing(slot);
  for (const key of unshown) missing[key] ??= now();
  if (Object.keys(missing).length === 0) return [];
  const isOneComing = weeksOnTheWay.value.length > 0;
  const oldest = isOneComing ? 0 : Math.min(...timelineOf(slot).map(({ savedAt }) => savedAt));
  const keys = Object.keys(missing).filter((key) => !(key in images));
  const isNeeded = (key: string) => missing[key]! >= oldest;
  const needed = keys.filter(isNeeded).map((key) => [key, missing[key]]);
  deviceMemory.set(listName(slot), JSON.stringify(Object.fromEntries(needed)));
  return keys.filter((key) => !isNeeded(key));
}

/** Leaves out what only past weeks show. */
export function withoutPastPictures(slot: number, images: Readonly<ImageStore>): ImageStore {
  const missing = readMissing(slot);
  const isShown = (key: string) => !(key in missing);
  // Where a new cover found no room, works still lead to the one that they shared.
  const shown = Object.entries(images).filter(([key]) => isShown(key));
  const ledTo = new Set(shown.map(([, value]) => (isAlias(value) ? aliasTarget(value) : '')));
  return Object.fromEntries(Object.entries(images).filter(([key]) => isShown(key) || ledTo.has(key)));
}

/** Call this when another career is stored in the slot: it shows these pictures, and those that it had when it was saved. */
export function showAgain(
  slot: number,
  images: Readonly<ImageStore>,
  since = Number.POSITIVE_INFINITY,
): void {
  const missing = Object.entries(readMissing(slot)).filter(([key, at]) => !(key in images) && at <= since);
  deviceMemory.set(listName(slot), JSON.stringify(Object.fromEntries(missing)));
}

export const forgetPastPictures = (slot: number): void => deviceMemory.remove(listName(slot));
