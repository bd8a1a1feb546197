import { persistence } from '../../platform/store/store';
import { now } from '../clock';
import { wait } from '../wait';
import {
  CURRENT_VERSION,
  careerIn,
  careerText,
  type NewPictures,
  type UnwrappedCareer,
  writeEnvelope,
} from './envelope';
import { mayTryPictures, room } from './room';

/**
 * Writes careers to their slots and reads them. Of the saves of a slot, only the latest counts: it takes the place of one
 * that still waits, an older one that failed is not tried again, and `whenIdle` tells what has become of the latest.
 */

export const careerKey = (slot: number): string => `gameState_slot_${slot}`;

interface Save {
  savedAt: number;
  /** The career, in pieces. */
  text: string[];
  /** The new pictures that may go along: none, those that the stored career has already, and all. */
  choices: NewPictures[];
  /**
   * Whether all choices are sent, one right behind the other, because nobody will hear that there was no room. The last one
   * that fits stands.
   */
  sendsAll: boolean;
  /** The length of the career, in characters. */
  size: number;
  isStored: boolean;
}

const latest = new Map<number, Save>();
/** Slots whose latest save hasn't been sent yet. One is sent after the other. */
const waiting = new Set<number>();
/** What is being written now. */
const underWay = new Set<Promise<void>>();
/**
 * Slots whose latest career could not be turned into text. This stays true even if an older copy is stored afterwards.
 */
const unwritable = new Set<number>();
/** The new pictures that the stored career of a slot brings along. */
const broughtAlong = new Map<number, NewPictures>();

interface Belongings {
  /** The career as text, if it has been written already. */
  text?: string[] | null;
  /** Pictures that the image store doesn't have yet. */
  pictures?: NewPictures;
  /**
   * The page may be gone in a moment, so the career is sent without waiting for the answer to an earlier write. A browser
   * carries out what it was sent, in that order, even if the page closes meanwhile.
   */
  atOnce?: boolean;
}

/**
 * Writes the career as it is now. Resolves when everything that is waiting has been tried; `whenIdle` tells whether it
 * was stored.
 */
export function saveToSQLite(
  slot: number,
  career: object,
  { text = careerText(career), pictures = {}, atOnce = false }: Belongings = {},
): Promise<void> {
  const target = slotNumber(slot);
  if (text === null) {
    unwritable.add(target);
    console.error('[SaveSystem] save aborted: unserialisable state; primary left intact');
    return allTried();
  }
  unwritable.delete(target);
  if (count(pictures) === 0) room.isMissing = false;
  const before = broughtAlong.get(target) ?? {};
  const known = Object.fromEntries(Object.entries(pictures).filter(([key, each]) => before[key] === each));
  const isHopeless = room.isMissing && !(atOnce && mayTryPictures());
  const choices = [{}, known, isHopeless ? known : pictures];
  latest.set(target, {
    savedAt: now(),
    text,
    choices: choices.filter((each, at) => at === 0 || count(each) > count(choices[at - 1]!)),
    sendsAll: atOnce && (room.isMissing || room.isLow),
    size: text.reduce((sum, piece) => sum + piece.length, 0),
    isStored: false,
  });
  waiting.add(target);
  if (atOnce && !persistence.isNative()) follow(send(target));
  else if (!isRunning) follow(sendInTurn());
  return allTried();
}

/** Whether the latest career of this slot has reached the store. */
export async function whenIdle(slot: number): Promise<boolean> {
  await allTried();
  const target = slotNumber(slot);
  return !unwritable.has(target) && (latest.get(target)?.isStored ?? true);
}

/** How long the career was when it was last saved, in characters. */
export const savedSize = (slot: number): number => latest.get(slotNumber(slot))?.size ?? 0;

const count = (pictures: NewPictures): number => Object.keys(pictures).length;

const slotNumber = (slot: number): number => Math.max(1, Math.trunc(slot) || 1);

function follow(writing: Promise<void>): void {
  underWay.add(writing);
  writing.finally(() => underWay.delete(writing));
}

async function allTried(): Promise<void> {
  while (underWay.size > 0) await Promise.all(underWay);
}

let isRunning = false;

/** Also sends what is added meanwhile. If a slot is requested again, it goes to the end. */
async function sendInTurn(): Promise<void> {
  isRunning = true;
  for (const slot of waiting) await send(slot);
  isRunning = false;
}

async function send(slot: number): Promise<void> {
  waiting.delete(slot);
  const save = latest.get(slot);
  if (!save) return;
  save.isStored = await commit(slot, save);
  // The texts of a long career needn't stay in memory.
  Object.assign(save, { text: [], choices: [] });
}

async function commit(slot: number, save: Save): Promise<boolean> {
  const removal = careerRemovals.get(slot);
  if (removal) await removal;
  const write = (pictures: NewPictures) => {
    const { savedAt, text } = save;
    const json = writeEnvelope({ saveVersion: CURRENT_VERSION, savedAt, state: {}, pictures }, text);
    return persistence.saveSerialized(careerKey(slot), json!);
  };
  for (const pause of [150, 300, 0]) {
    if (latest.get(slot) !== save) return false;
    const sent = save.sendsAll ? save.choices : save.choices.slice(-1);
    const replies = await Promise.all(sent.map(write));
    const stored = sent.findLast((_, at) => replies[at] === true);
    if (stored) {
      broughtAlong.set(slot, stored);
      return true;
    }
    if (replies.includes('timeout')) {
      console.warn('[SaveSystem] SQLite write still in progress; not retried so it can finish');
      return false;
    }
    // The shells never say why they refuse.
    if (persistence.isNative()) save.sendsAll = true;
    else if (persistence.trouble() === 'full' && save.choices.length > 1) {
      save.choices.pop();
      room.isMissing = true;
    }
    if (pause > 0) await wait(pause);
  }
  console.error('[SaveSystem] SQLite write failed after retries; previous transaction preserved');
  return false;
}

const TRIES = 3;

/**
 * The stored career of a slot, before `rehydrate`. Null if there is none, undefined if it couldn't be read. If you have
 * already read the value, pass it to save the first attempt.
 */
export async function loadFromSQLite(
  slot: number,
  ...preloaded: [alreadyRead?: unknown]
): Promise<UnwrappedCareer | null | undefined> {
  let value: unknown;
  for (let attempt = 1; attempt <= TRIES; attempt++) {
    const isGiven = attempt === 1 && preloaded.length > 0;
    value = isGiven ? preloaded[0] : await persistence.load(careerKey(slot));
    const found = careerIn(value);
    if (found) return found;
    if (value !== undefined && persistence.knowsWhatIsMissing()) return null;
    if (attempt < TRIES) await wait(250);
  }
  return value === undefined ? undefined : null;
}

type Removals = Map<number, Promise<unknown>>;
/** Of careers themselves, by slot. */
const careerRemovals: Removals = new Map();
/** Of anything in the slot. */
const removals: Removals = new Map();

/**
 * Removes a stored career, but not what belongs to it. The next career in the slot waits for this alone: if it waited for
 * the rest as well, it would be lost with a page that is closed right after the launch.
 */
export function removeCareerRecord(slot: number): Promise<boolean> {
  const removal = persistence.remove(careerKey(slot));
  note(careerRemovals, slot, removal);
  clearingSlot(slot, removal);
  return removal;
}

/**
 * Call this when records of the slot are being removed. New writes wait for that, because a late removal would delete
 * the records of the next career.
 */
export const clearingSlot = (slot: number, removal: Promise<unknown>): void => note(removals, slot, removal);

function note(underWay: Removals, slot: number, removal: Promise<unknown>): void {
  const all = Promise.allSettled([underWay.get(slot), removal]);
  underWay.set(slot, all);
  all.then(() => {
    if (underWay.get(slot) === all) underWay.delete(slot);
  });
}

/**
 * Wait for this before writing anything but a career into a slot. Undefined if nothing is being removed, so that a write
 * can start at once.
 */
export function slotClearing(slot: number): Promise<unknown> | undefined {
  return removals.get(slot);
}
