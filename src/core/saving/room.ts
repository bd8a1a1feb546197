import { type Json, toJson, wholeText } from '../../platform/store/json';
import type { Written } from '../../platform/store/persistence';
import { persistence } from '../../platform/store/store';
import { tidyUp } from '../../platform/store/tidy-up';
import { deviceMemory } from '../../platform/tab-memory';
import { now } from '../clock';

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

/**
 * Stores a text. Where it may find no room, or has found none, it goes in one piece, as small as the device can make it. That
 * takes a moment, and a text that is no longer the latest by then is dropped.
 */
export async function store(
  key: string,
  text: Json,
  size: number,
  isLatest: () => boolean,
): Promise<Written> {
  if (lacking(size, 0) === 0) {
    const answer = await persistence.saveSerialized(key, text);
    if (answer !== false || persistence.trouble(key) !== 'full') return answer;
    await noteRefusal(size);
  }
  const small = persistence.pack(text);
  const json = small instanceof Promise ? await small : small;
  const send = async () => isLatest() && persistence.saveSerialized(key, json);
  const answer = await send();
  const isRefused = answer === false && persistence.trouble(key) === 'full';
  return isRefused && (await tidyUp()) ? send() : answer;
}
