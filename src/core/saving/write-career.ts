import { persistence } from '../../platform/store/store';
import { now, uptime } from '../clock';
import {
  aliasOf,
  aliasTarget,
  type ImageStore,
  isAlias,
  isDataImage,
  isSharedKey,
  sharedKey,
} from '../images/picture';
import { isInBucket, isShownAgain, slotPictures } from '../images/stored-pictures';
import { careerKey, careerRemoval, loadFromSQLite } from '../slots/career-store';
import { CURRENT_VERSION, writeEnvelope } from '../slots/envelope';
import { wait } from '../wait';
import { lastStored } from './changes';
import { chartWorldSize } from './chart-world-store';
import { growth, lacking, room, store } from './room';
import { giveWay } from './timeline';

/** Writes careers with their new pictures, by the rule that stands in `save-game.ts`. */

/** What the store has of a save. */
interface Saved {
  /** The pictures that came along. */
  pictures: ImageStore;
  /** Whether all did. */
  isWhole: boolean;
}

interface Save {
  /** Null if the career was not stored. */
  outcome?: Promise<Saved | null>;
}

/** Of the saves of a slot, only the latest counts: an older one that failed is not tried again. */
const latest = new Map<number, Save>();
let lastInShell: Promise<unknown> | undefined;

/**
 * Stores this text as the career of the slot, with the pictures that have no bucket yet. A browser is sent it at once, and
 * carries out what it was sent, in that order, even if the page closes. Marked past weeks only give way to a `week` that
 * is not stored yet.
 */
export function writeCareer(slot: number, text: string[] | null, week = 0): Promise<Saved | null> {
  const save: Save = {};
  latest.set(slot, save);
  if (!text) {
    console.error('[SaveSystem] save aborted: unserialisable state; primary left intact');
    save.outcome = Promise.resolve(null);
    return save.outcome;
  }
  const begin = commit(slot, text, week, () => latest.get(slot) === save);
  const removal = careerRemoval(slot);
  const before = persistence.isNative() ? Promise.all([lastInShell, removal]) : removal;
  save.outcome = (before ? before.then(begin) : begin()).catch((error) => {
    console.error('[SaveSystem] the career was not written', error);
    return null;
  });
  if (persistence.isNative()) lastInShell = save.outcome;
  return save.outcome;
}

/**
 * Stores another career in the slot, with its own pictures, and reads it back: a slow store may have taken it without
 * saying so. The time in its envelope tells it from an earlier one of the same week. Unless it `isForeign`, the pictures of the
 * one before stay under all other keys, because past weeks may show them.
 */
export async function replaceCareer(
  slot: number,
  text: string[] | null,
  images: Readonly<ImageStore>,
  isForeign = false,
): Promise<Saved | null> {
  const memory = slotPictures(slot);
  const { owed, carried, stored } = memory;
  // The buckets are emptied after this.
  if (isForeign) Object.assign(memory, { carried: {}, stored: new Map() });
  const others = [...owed].filter(([key]) => !isForeign && !(key in images));
  const own = Object.entries(images).filter(([key, value]) => isForeign || !isInBucket(memory, key, value));
  memory.owed = new Map([...others, ...own]);
  // There may be no later save, so new pictures are tried now, even in a pause after a refusal.
  tryPicturesAgain();
  await wait(1);
  const started = now();
  const saved = await writeCareer(slot, text);
  const ended = now();
  const { savedAt = 0 } = (await loadFromSQLite(slot)) ?? { savedAt: saved ? started : 0 };
  if (savedAt >= started && savedAt <= ended) return saved ?? { pictures: {}, isWhole: false };
  Object.assign(memory, { owed, carried, stored });
  return null;
}

/** Whether the latest career of this slot has reached the store. */
export async function whenIdle(slot: number): Promise<boolean> {
  const last = latest.get(slot);
  const saved = await last?.outcome;
  return last === latest.get(slot) ? saved !== null : whenIdle(slot);
}

const PAUSES = [150, 300];

/** New pictures that the device refused are tried again after a minute. Until then, only much smaller ones come along. */
let pausedUntil = 0;
let mostNew = 0;
const PAUSE_MS = 60_000;
/** Past weeks have given way to this week, and the device refuses it all the same. Then no marked ones go for it. */
let refusedWeek = -1;
/** They have given so much room to a picture, and it found none all the same. */
let inVain = Number.POSITIVE_INFINITY;

/** Call this when the player comes back to the game: they may have deleted photos. */
export function tryPicturesAgain(): void {
  pausedUntil = 0;
  inVain = Number.POSITIVE_INFINITY;
}

/** Copies what is to be written now. The answer writes it. */
function commit(
  slot: number,
  text: string[],
  week: number,
  isLatest: () => boolean,
): () => Promise<Saved | null> {
  const memory = slotPictures(slot);
  const owed = Object.fromEntries(memory.owed);
  const head = { saveVersion: CURRENT_VERSION, savedAt: now(), state: {} };
  const size = text.reduce((sum, { length }) => sum + length, 0);
  room.nextSave = size + chartWorldSize();
  let isSlow = false;

  /**
   * The pictures that only the stored career has, each until something else takes its place, with what takes no room, such as
   * that one was removed.
   */
  const inStore = () => {
    const had = filtered(memory.carried, (key, value) => {
      const next = owed[key];
      // A bucket only shows what it has if the career has nothing else in its place.
      const isMoved = [value, isDataImage(next) ? next : value].some((each) => isInBucket(memory, key, each));
      return key in owed && (value === next || !isMoved);
    });
    for (const [key, value] of Object.entries(had)) {
      // An album may show it, too, by now. Then it has moved, but the avatar keeps its own key.
      if (!isDataImage(value) || value === owed[key] || key === 'avatar') continue;
      const shared = sharedKey(value);
      if (owed[shared] === value) Object.assign(had, { [shared]: value, [key]: aliasOf(shared) });
    }
    return withNew(owed, had, memory.stored, 0);
  };
  const isFull = () => isLatest() && persistence.trouble(careerKey(slot)) === 'full';
  const textWith = (pictures: ImageStore) => writeEnvelope({ ...head, pictures }, text)!;
  const makeWayFor = async (pictures: ImageStore) => {
    // It takes the place of the older of its two copies.
    const missing = await growth(textWith(pictures), persistence.loadRecovery(careerKey(slot)));
    return giveWay(missing, week > lastStored.week && week !== refusedWeek && sizeOf(pictures) === 0);
  };

  /** Sends the career with these pictures, but never over a later save. Null if the store doesn't have it then. */
  async function send(pictures: ImageStore): Promise<ImageStore | null> {
    if (!isLatest()) return null;
    const before = memory.carried;
    // Until the answer comes, only what the store has already is sure.
    const sure = filtered(before, (key) => key in pictures);
    memory.carried = sure;
    const answer = await store(slot, careerKey(slot), textWith(pictures), size + sizeOf(pictures));
    isSlow = answer === 'timeout';
    const saved = answer === true ? pictures : null;
    // A later save may have been sent meanwhile.
    if (isLatest() || memory.carried === sure) memory.carried = saved ?? before;
    if (saved) refusedWeek = -1;
    return saved;
  }

  return async () => {
    if (!isLatest()) return null;
    const had = inStore();
    let isPaused = uptime() < pausedUntil;
    const all = withNew(owed, had, memory.stored, isPaused ? mostNew : Number.POSITIVE_INFINITY);
    // Where there may be too little room, the week comes first.
    const added = sizeOf(all) - sizeOf(had);
    const isRisky = added > 0 && lacking(2 * added) > 0;
    let next = isRisky ? had : all;
    let pictures = await send(next);
    let hasRoomBeenMade = false;
    for (let failures = 0; !pictures && !isSlow && isLatest(); pictures = await send(next)) {
      if (!isFull() && failures < PAUSES.length) {
        await wait(PAUSES[failures++]!);
        continue;
      }
      // The shells never say why they refuse.
      if (!isFull() && !persistence.isNative()) break;
      const stored = inStore();
      if (sizeOf(next) > sizeOf(stored)) next = stored;
      else if (isFull() && !hasRoomBeenMade && (await makeWayFor(next))) {
        hasRoomBeenMade = true;
        refusedWeek = week;
      } else {
        if (sizeOf(next) === 0) break;
        // A week counts more than its new pictures. The smallest half of them may still fit.
        next = withNew(owed, {}, memory.stored, sizeOf(next));
        isPaused = true;
        pausedUntil = uptime() + PAUSE_MS;
        mostNew = 0;
      }
    }
    if (!pictures) {
      if (isLatest()) console.error('[SaveSystem] SQLite write failed; previous transaction preserved');
      return null;
    }

    // What has found no room so far is tried alone, the smallest first. Past weeks only go if they are enough for it.
    for (let isFirst = isRisky; isLatest(); isFirst = false) {
      const missing = Object.entries(owed).filter(
        ([key, value]) =>
          isDataImage(value) && pictures![key] !== value && !isShownAgain(memory, pictures!, key, value),
      );
      if (missing.length === 0) return { pictures, isWhole: true };
      if (isSlow || (isPaused && !isFirst)) break;
      const least = Math.min(...missing.map(([, picture]) => roomFor(picture!)));
      const more: ImageStore = isFirst ? all : withNew(owed, pictures, memory.stored, least);
      const isAlone = !isFirst || missing.length === 1;
      let fitsOnce = false;
      // What only one of the two copies can take would be thrown out by the next save.
      const fits = async () => {
        const isInOne = (await send(more)) !== null;
        fitsOnce ||= isInOne;
        return isInOne && (await send(more)) !== null;
      };
      let isIn = await fits();
      if (!isIn && isAlone && isFull() && least < inVain && (await giveWay(least))) {
        isIn = await fits();
        if (!isIn && isFull()) inVain = least;
      }
      if (isIn) pictures = more;
      else if (fitsOnce) await send(pictures);
      if (!isIn && isAlone) {
        if (isLatest()) pausedUntil = uptime() + PAUSE_MS;
        mostNew = least / 2;
        break;
      }
    }
    return { pictures, isWhole: false };
  };
}

const filtered = (
  pictures: Readonly<ImageStore>,
  stays: (key: string, value: string | null) => boolean,
): ImageStore => Object.fromEntries(Object.entries(pictures).filter(([key, value]) => stays(key, value)));

const sizeOf = (pictures: ImageStore): number =>
  Object.values(pictures)
    .filter(isDataImage)
    .reduce((sum, { length }) => sum + length, 0);

/** A career stands in the store twice, with its pictures. */
const roomFor = (picture: string): number => 2 * picture.length;

/**
 * What a career can take along: what it had, as many of the new pictures as find this room, the smallest first, and what
 * leads to them. One without room leaves the one before in its place.
 */
function withNew(
  owed: Readonly<ImageStore>,
  had: Readonly<ImageStore>,
  stored: ReadonlyMap<string, string>,
  forNew: number,
): ImageStore {
  const all = { ...had };
  const others = Object.keys(owed).filter((key) => had[key] !== owed[key]);
  const pictures = others.filter((key) => isDataImage(owed[key]));
  let left = forNew;
  for (const key of pictures.sort((one, other) => owed[one]!.length - owed[other]!.length)) {
    left -= roomFor(owed[key]!);
    if (left >= 0) all[key] = owed[key]!;
  }
  const isWhole = pictures.every((key) => all[key] === owed[key]);
  for (const key of others) {
    const value = owed[key]!;
    const target = isAlias(value) ? aliasTarget(value) : null;
    const isLed = target !== null && (target in all || stored.has(target));
    if (isLed || (value === null && (isWhole || !isSharedKey(key)))) all[key] = value;
  }
  return all;
}
