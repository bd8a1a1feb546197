import { isRecord } from '../../platform/store/json';
import { persistence } from '../../platform/store/store';
import { deviceMemory } from '../../platform/tab-memory';
import { live } from '../live';
import { count, orZero } from '../numbers';
import { currentSlot, SLOTS } from '../slots/app-state';
import { clearingSlot, slotClearing } from '../slots/career-store';
import { state } from '../state';
import { careerMemory } from '../this-career';
import { hasRefused, lacking, lookForRoom, noteRefusal, room } from './room';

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
  /** What the stored text takes up. */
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
export const weeksOnTheWay = careerMemory<readonly Pick<TimelinePoint, 'week'>[]>(() => []);

/** How many earlier weeks of the running career the player can go back to. */
export function earlierWeeks(): number {
  const weeks = [...timelineOf(currentSlot()), ...weeksOnTheWay.value].map(({ week }) => week);
  return new Set(weeks.filter((week) => week < state.week)).size;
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
 * Stores a past week and puts it on the list, in place of an earlier copy of the same week. False if there is no room
 * for it, or if it could not be stored.
 */
export async function keepPoint(
  slot: number,
  taken: Omit<TimelinePoint, 'size'>,
  json: string,
): Promise<boolean> {
  const begun = clearings.get(slot);
  const clearing = slotClearing(slot);
  if (clearing) await clearing;
  underWay.add(taken.key);
  try {
    const packed = await persistence.pack(json);
    const point = { ...taken, size: packed.length };
    writeList(looseName(slot), [...looseKeys(slot), point.key]);
    let isStored = false;
    for (let tries = 2; !isStored && tries > 0 && (await leavesRoom(point.size)); tries--) {
      isStored = (await persistence.saveSerialized(point.key, packed)) === true;
      if (isStored || persistence.trouble(point.key) !== 'full') continue;
      await noteRefusal(point.size);
      break;
    }
    if (!isStored || begun !== clearings.get(slot)) return false;

    const others = timelineOf(slot).filter(({ week, bookmarked }) => bookmarked || week !== point.week);
    const points = withinLimits([point, ...others]);
    return setList(slot, points) && points.includes(point);
  } finally {
    underWay.delete(taken.key);
    void sweep(slot);
  }
}

/** In characters. A player can bring no larger one, and it is stored twice. */
const LARGE_PICTURE = 1_500_000;

/** What past weeks leave: the next save has room beside the one before, with a large new picture. */
export const roomToSave = (): number => room.nextSave + 2 * LARGE_PICTURE;

/**
 * Weeks are missing that the career has played since it last went back, because past ones take no more room than they have.
 */
export const isShort = (): boolean =>
  lacking(1, roomToSave()) > 0 &&
  earlierWeeks() < Math.min(state.week - (state.mogulLastRewindWeek ?? 1), MOST_POINTS);

/** Whether there is room for a past week. */
async function leavesRoom(size: number): Promise<boolean> {
  await sweepAll();
  await lookForRoom();
  const missing = lacking(size, roomToSave());
  return missing === 0 || giveWay(missing);
}

/**
 * Whether this device is nearly full, even if all past weeks gave way. True for an hour after a refusal, and otherwise false
 * if it doesn't say.
 */
export const isNearlyFull = (): boolean => hasRefused() || lacking(0, roomToSave()) > sizeOf(isUnmarked);

const isUnmarked = ({ bookmarked }: TimelinePoint): boolean => !bookmarked;

const sizeOf = (canGo: typeof isUnmarked, slots = SLOTS): number =>
  slots.flatMap((slot) => timelineOf(slot).filter(canGo)).reduce((sum, { size }) => sum + size, 0);

let lastWay: Promise<unknown> = Promise.resolve();

/**
 * Past weeks are all that ever gives way: as many as take up this `size`, the oldest of the career that has most first.
 * Marked ones go last, and only if they `mayAll` go. None goes and it is false if that isn't enough.
 */
export function giveWay(size: number, mayAll = false): Promise<boolean> {
  const way = lastWay.then(() => clearWay(size, mayAll));
  lastWay = way.catch(() => {});
  return way;
}

async function clearWay(size: number, mayAll: boolean): Promise<boolean> {
  if ((await sweepAll()) && mayAll) return true;
  if (SLOTS.flatMap(looseKeys).some((key) => !underWay.has(key))) return false;
  if (sizeOf(mayAll ? () => true : isUnmarked) < size) return false;
  const canGo = sizeOf(isUnmarked) > 0 ? isUnmarked : () => true;
  const [fullest] = SLOTS.toSorted((one, other) => sizeOf(canGo, [other]) - sizeOf(canGo, [one]));
  const points = timelineOf(fullest!);
  const oldest = points.findLast(canGo);
  if (!oldest) return false;
  setList(
    fullest!,
    points.filter((point) => point !== oldest),
  );
  await sweep(fullest!);
  const isGone = !looseKeys(fullest!).includes(oldest.key);
  return isGone && (size <= oldest.size || clearWay(size - oldest.size, mayAll));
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

/** Removes records that aren't on the list. True if there were any. What can't be removed now is tried again the next time. */
async function sweep(slot: number): Promise<boolean> {
  let isAnyGone = false;
  for (const key of looseKeys(slot)) {
    if (underWay.has(key)) continue;
    const isListed = timelineOf(slot).some((point) => point.key === key);
    if (isListed || (await persistence.remove(key))) {
      isAnyGone ||= !isListed;
      const rest = looseKeys(slot).filter((other) => other !== key);
      writeList(looseName(slot), rest);
    }
  }
  return isAnyGone;
}

/** What couldn't be removed before takes up room for nothing. True if some of it is gone now. */
async function sweepAll(): Promise<boolean> {
  let isAnyGone = false;
  for (const slot of SLOTS) isAnyGone = (await sweep(slot)) || isAnyGone;
  return isAnyGone;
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
