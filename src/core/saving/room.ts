import { type Json, type Packed, toJson, wholeText } from '../../platform/store/json';
import type { Written } from '../../platform/store/persistence';
import { persistence } from '../../platform/store/store';
import { tidyUp } from '../../platform/store/tidy-up';
import { deviceMemory } from '../../platform/tab-memory';
import { now } from '../clock';
import { slotPictures } from '../images/stored-pictures';

/** The only place that knows how full the device is. All sizes are in bytes. */
export const room = {
  /** What was left when the device was last asked: a closing page can't ask. Null if it doesn't say. */
  left: null as number | null,
  /** What the next save may take beside the one before, with the industry. */
  nextSave: 0,
};

const REFUSED = 'cvt_refused_at';
/** The player may delete photos, so a refusal doesn't count for ever. */
const HOUR = 3_600_000;

let refusedAt = Number(deviceMemory.get(REFUSED) ?? Number.NEGATIVE_INFINITY);

/**
 * Whether the device has refused something for lack of room that should have fitted, as browsers do that always name
 * gigabytes. Then nobody knows how much is left.
 */
export const hasRefused = (): boolean => Math.abs(now() - refusedAt) < HOUR;

export async function lookForRoom(): Promise<void> {
  room.left = await persistence.room();
}

/**
 * How much is missing if something of this size must leave so much. Where the device doesn't say, a refusal does: then
 * something is missing, nobody knows how much.
 */
export function lacking(size: number, rest = room.nextSave): number {
  if (hasRefused()) return 1;
  return room.left === null ? 0 : Math.max(0, size + rest - room.left);
}

/** How much room this text lacks that takes the place of another one. */
export async function growth(text: Json, replaced: Promise<unknown>): Promise<number> {
  const before = await persistence.pack(toJson(await replaced) ?? '');
  const after = await persistence.pack(wholeText(text));
  return Math.max(1, after.length - before.length - (hasRefused() ? 0 : (room.left ?? 0)));
}

/** Call this when something of this size found no room. */
export async function noteRefusal(size: number): Promise<void> {
  await lookForRoom();
  if (room.left !== null && room.left <= size) return;
  refusedAt = now();
  deviceMemory.set(REFUSED, String(refusedAt));
}

/** Texts are numbered, so that none is sent over a newer one of the same key that took less time. */
let texts = 0;
const lastAsked = new Map<string, number>();
const lastSent = new Map<string, number>();

/**
 * Stores a text. Where it may find no room, or has found none, it is compressed into one piece, if the device can do that. It
 * takes a moment, and what belongs to a slot that has been cleared by then is dropped.
 */
export async function store(slot: number, key: string, text: Json, size: number): Promise<Written> {
  const number = ++texts;
  lastAsked.set(key, number);
  const pictures = slotPictures(slot);
  const send = async (json: Json | Packed) => {
    // A closing page makes nothing smaller, and only has time for the latest text.
    const newest = (json === text ? lastAsked : lastSent).get(key) ?? 0;
    if (slotPictures(slot) !== pictures || number < newest) return false;
    lastSent.set(key, number);
    return persistence.saveSerialized(key, json);
  };
  // The device hasn't refused what was never sent.
  const isRefused = (answer: Written) =>
    answer === false && lastSent.get(key) === number && persistence.trouble(key) === 'full';
  if (lacking(size, 0) === 0) {
    const answer = await send(text);
    if (!isRefused(answer)) return answer;
    await noteRefusal(size);
  }
  const small = persistence.pack(text);
  const json = small instanceof Promise ? await small : small;
  let answer = await send(json);
  if (isRefused(answer) && (await tidyUp())) answer = await send(json);
  if (isRefused(answer)) await noteRefusal(size);
  return answer;
}
