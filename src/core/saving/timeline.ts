import { isRecord } from '../../platform/store/json';
import { persistence } from '../../platform/store/store';
import { deviceMemory } from '../../platform/tab-memory';
import { MOST_AT_ONCE } from '../images/stored-pictures';
import { live } from '../live';
import { count, orZero } from '../numbers';
import { currentSlot, SLOTS } from '../slots/app-state';
import { clearingSlot, savedSize, slotClearing } from '../slots/career-store';
import { room } from '../slots/room';
import { state } from '../state';
import { careerMemory } from '../this-career';

/**
 * Past weeks of the careers, to which players can go back. Each is a record of its own in the store. The list of them
 * is kept on the device by slot, and names only what has really been stored.
 */

/** A past week, as the list names it. `key` leads to the career in the store. */
export interface TimelinePoint {
  key: string;
  week: number;
  cash: number;
  fans: number;
  songs: number;
  /** In milliseconds since 1970. */
  savedAt: number;
  /** The length of the stored text. */
  size: number;
  date: '';
  label: '';
  /** A backup has replaced it. It is marked, so that it stays when the player gets to the same week again. */
  bookmarked: boolean;
}

const MOST_POINTS = 52;
/** All past weeks of a slot together, in characters. A long career would fill the phone otherwise. */
const MOST_SIZE = 100_000_000;

const listName = (slot: number): string => `cvt_mogul_timeline_${slot}`;
/**
 * The keys of records that may be in the store without being on the list, because the game was closed while they were
 * being written or removed. They would take up room for ever.
 */
const looseName = (slot: number): string => `${listName(slot)}_loose`;

/** Weeks of the running career that wait to be stored. They will be on the list soon. */
export const weeksOnTheWay = careerMemory<readonly number[]>(() => []);

/** How many earlier weeks of the running career the player can go back to. */
export function earlierWeeks(): number {
  const kept = timelineOf(currentSlot()).map(({ week }) => week);
  return new Set([...kept, ...weeksOnTheWay.value].filter((week) => week < state.week)).size;
}

/** Changes with every list. Screens that show one follow it. */
export const timelineChanges = live(0);
const announce = (): void => timelineChanges.set(timelineChanges.value + 1);

function readList(name: string): unknown[] {
  try {
    const list = JSON.parse(deviceMemory.get(name) ?? '[]');
    return Array.isArray(list) ? list : [];
  } catch {
    return [];
  }
}

/** False if the device refuses. */
function writeList(name: string, list: readonly unknown[]): boolean {
  const text = JSON.stringify(list);
  deviceMemory.set(name, text);
  return deviceMemory.get(name) === text;
}

/** The past weeks of a slot, the newest first. */
export function timelineOf(slot: number): TimelinePoint[] {
  return readList(listName(slot)).flatMap((entry) => {
    if (!isRecord(entry) || typeof entry.key !== 'string' || !entry.key) return [];
    const { key, bookmarked } = entry;
    const figure = (name: string) => count(entry[name]);
    return {
      key,
      week: figure('week'),
      cash: figure('cash'),
      fans: figure('fans'),
      songs: figure('songs'),
      savedAt: orZero(entry.savedAt),
      size: figure('size'),
      date: '',
      label: '',
      bookmarked: bookmarked === true,
    };
  });
}

const looseKeys = (slot: number): string[] =>
  readList(looseName(slot)).filter((key): key is string => typeof key === 'string');

/** Records that are being written now. They are on the loose list until that is done. */
const underWay = new Set<string>();

/** Changes when the slot gets another career, or none. */
const clearings = new Map<number, number>();

/**
 * Stores a past week and puts it on the list, in place of an earlier copy of the same week. False if it could not be
 * stored; then the list is as it was, except that the oldest week may have made room for it.
 */
export async function keepPoint(slot: number, point: TimelinePoint, json: string): Promise<boolean> {
  const begun = clearings.get(slot);
  const clearing = slotClearing(slot);
  if (clearing) await clearing;
  underWay.add(point.key);
  try {
    writeList(looseName(slot), [...looseKeys(slot), point.key]);
    const isStored = (await store(point.key, json)) || (await storeInPlaceOfOthers(slot, point, json));
    if (!isStored || begun !== clearings.get(slot)) return false;

    const others = timelineOf(slot).filter(({ week, bookmarked }) => bookmarked || week !== point.week);
    return setList(slot, withinLimits([point, ...others]));
  } finally {
    underWay.delete(point.key);
    void sweep(slot);
  }
}

const store = async (key: string, json: string): Promise<boolean> =>
  (await persistence.saveSerialized(key, json)) === true;

async function storeInPlaceOfOthers(slot: number, point: TimelinePoint, json: string): Promise<boolean> {
  if (persistence.trouble() === 'closed') return false;
  const isRoomMade = (point.bookmarked && (await makeRoom(point.size))) || (await dropOldest(slot));
  return isRoomMade && store(point.key, json);
}

const isUnmarked = ({ bookmarked }: TimelinePoint): boolean => !bookmarked;

async function dropOldest(slot: number, canGo = isUnmarked): Promise<boolean> {
  const points = timelineOf(slot);
  const oldest = points.findLast(canGo);
  if (!oldest) return false;
  setList(
    slot,
    points.filter((point) => point !== oldest),
  );
  await sweep(slot);
  return true;
}

const sizeOf = (slots: readonly number[], canGo = isUnmarked): number =>
  slots.flatMap((slot) => timelineOf(slot).filter(canGo)).reduce((sum, { size }) => sum + size, 0);

/**
 * If something can't be saved because the device is full, past weeks give way, those of the fullest slot first: one, or as
 * many as take up this `size`. False if there are too few. Marked weeks go last, and never for a `size`.
 */
export async function makeRoom(size = 0): Promise<boolean> {
  const before = sizeOf(SLOTS);
  if (persistence.trouble() !== 'full' || before < size) return false;
  const canGo = before > 0 ? isUnmarked : () => true;
  do {
    const fullest = SLOTS.reduce((most, slot) =>
      sizeOf([slot], canGo) > sizeOf([most], canGo) ? slot : most,
    );
    if (!(await dropOldest(fullest, canGo))) return false;
  } while (sizeOf(SLOTS) > before - size);
  return true;
}

/**
 * What the next save may need, in bytes. A character takes up to two. The store writes each save beside the one before,
 * and new pictures twice: with the career, and apart from it.
 */
const roomToSave = (): number => 2 * savedSize(currentSlot()) + 2 * MOST_AT_ONCE;

/** Whether this device is nearly full, even if all past weeks gave way. False if it doesn't say. */
export async function isNearlyFull(): Promise<boolean> {
  const left = await persistence.room();
  room.isLow = left !== null && left + sizeOf(SLOTS) < roomToSave();
  return room.isLow;
}

/** Of the marked weeks, so many come first. */
const MOST_MARKED = 3;

/** The last marked weeks come first. Of the others the newest stay. */
function withinLimits(points: readonly TimelinePoint[]): TimelinePoint[] {
  const first = points.filter((point) => point.bookmarked).slice(0, MOST_MARKED);
  const ordered = [...first, ...points.filter((point) => !first.includes(point))];
  let size = 0;
  return ordered.slice(0, MOST_POINTS).filter((point, place) => {
    size += point.size;
    return place === 0 || size <= MOST_SIZE;
  });
}

/**
 * Writes the list. The records of weeks that are no longer on it are noted as loose before, so that they are removed
 * even if the game is closed now.
 */
function setList(slot: number, points: readonly TimelinePoint[]): boolean {
  const kept = new Set(points.map(({ key }) => key));
  const dropped = timelineOf(slot).filter(({ key }) => !kept.has(key));
  writeList(looseName(slot), [...new Set([...looseKeys(slot), ...dropped.map(({ key }) => key)])]);
  const isWritten = writeList(listName(slot), points);
  announce();
  return isWritten;
}

/** Removes records that aren't on the list. What can't be removed now is tried again the next time. */
async function sweep(slot: number): Promise<void> {
  for (const key of looseKeys(slot)) {
    if (underWay.has(key)) continue;
    const isListed = timelineOf(slot).some((point) => point.key === key);
    if (isListed || (await persistence.remove(key))) {
      const rest = looseKeys(slot).filter((other) => other !== key);
      writeList(looseName(slot), rest);
    }
  }
}

/** Leaves only this week on the list. */
export async function keepOnly(slot: number, key: string): Promise<void> {
  setList(
    slot,
    timelineOf(slot).filter((point) => point.key === key),
  );
  await sweep(slot);
}

/** Removes all past weeks of a slot, because its career is gone. Writes into the slot wait for that. */
export function forgetTimeline(slot: number): void {
  clearings.set(slot, (clearings.get(slot) ?? 0) + 1);
  if (timelineOf(slot).length === 0 && looseKeys(slot).length === 0) return;
  setList(slot, []);
  clearingSlot(slot, sweep(slot));
}
