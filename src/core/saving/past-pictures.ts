import { isRecord } from '../../platform/store/json';
import { deviceMemory } from '../../platform/tab-memory';
import { now } from '../clock';
import { aliasOf, aliasTarget, type ImageStore, isAlias, pictureUnder, sharedKey } from '../images/picture';
import { slotPictures } from '../images/stored-pictures';
import { careerMemory } from '../this-career';
import { lacking } from './room';
import { roomToSave, timelineOf, weeksOnTheWay } from './timeline';
import { saveTrouble } from './trouble';

/**
 * Past weeks are kept without their pictures. So a picture that the career doesn't show any more stays in the store as
 * long as there is a week from before. So does a cover that another one has replaced, as an album's does for its songs.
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

/** What the career showed when it was last opened or saved. */
const lastSeen = careerMemory<{ at: number; images: ImageStore }>(() => ({ at: 0, images: {} }));
export const noteSeen = (images: ImageStore): void => lastSeen.set({ at: now(), images });

/** Call this when a picture has only been made smaller. */
export function noteSmaller(picture: string, smaller: string): void {
  const { images } = lastSeen.value;
  for (const key of Object.keys(images)) if (images[key] === picture) images[key] = smaller;
}

/** Begins the keys of replaced covers. Then come the moment when one was last seen, and the key that it had. */
const PAST = 'past:';

/** Adds covers that have been replaced since the last save to the pictures of this one, unless there is little room. */
export function addReplacedCovers(slot: number, images: ImageStore): void {
  if (timelineOf(slot).length === 0 && weeksOnTheWay.value.length === 0) return;
  const { at, images: before } = lastSeen.value;
  const covers: ImageStore = {};
  const { owed } = slotPictures(slot);
  // Until they are in their buckets, they come along with each save.
  for (const [key, alias] of owed) {
    if (!alias || !key.startsWith(PAST)) continue;
    const cover = owed.get(aliasTarget(alias));
    Object.assign(covers, { [key]: alias }, cover && { [aliasTarget(alias)]: cover });
  }
  for (const key of Object.keys(before)) {
    if (!/^(song|project):/.test(key) || !(key in images) || images[key] === before[key]) continue;
    const cover = pictureUnder(before, key);
    if (!cover || cover === pictureUnder(images, key)) continue;
    // Under the key of its content it is stored once, also when a work shows it again.
    const shared = sharedKey(cover);
    if ((images[shared] ?? cover) !== cover) continue;
    covers[`${PAST}${at}:${key}`] = aliasOf(shared);
    covers[shared] = cover;
  }
  const size = Object.values(covers).join('').length;
  // The shells never say how much is left, but they refuse.
  if (!saveTrouble.value && lacking(size, roomToSave()) === 0) Object.assign(images, covers);
}

/** The covers that were last seen between these moments, by the keys that they had. */
export function replacedCovers(slot: number, from: number, until: number): ImageStore {
  const { stored, owed } = slotPictures(slot);
  const covers: ImageStore = {};
  // The earliest comes last, and counts.
  for (const [key, cover] of [...stored, ...owed]
    .filter(([key]) => key.startsWith(PAST))
    .sort()
    .reverse()) {
    const [, at, place] = /^past:(\d+):(.+)$/.exec(key) ?? [];
    if (place && cover && Number(at) >= from && Number(at) < until) covers[place] = cover;
  }
  return covers;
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
  const isShown = (key: string) => !(key in missing || key.startsWith(PAST));
  // Where a new cover found no room, works still lead to the one that they shared.
  const shown = Object.entries(images).filter(([key]) => isShown(key));
  const ledTo = new Set(shown.map(([, value]) => (isAlias(value) ? aliasTarget(value) : '')));
  return Object.fromEntries(Object.entries(images).filter(([key]) => isShown(key) || ledTo.has(key)));
}

/**
 * Call this before another career is stored in the slot: it shows these pictures, and those that it had when it was saved. The
 * answer takes that back.
 */
export function showAgain(
  slot: number,
  images: Readonly<ImageStore>,
  since = Number.POSITIVE_INFINITY,
): () => void {
  const before = readMissing(slot);
  const missing = Object.entries(before).filter(([key, at]) => !(key in images) && at <= since);
  deviceMemory.set(listName(slot), JSON.stringify(Object.fromEntries(missing)));
  return () => deviceMemory.set(listName(slot), JSON.stringify(before));
}

export const forgetPastPictures = (slot: number): void => deviceMemory.remove(listName(slot));
