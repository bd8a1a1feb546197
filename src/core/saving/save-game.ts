/**
 * How careers are saved, and what gives way on a full device.
 *
 * What counts most is the week that is being played, then the pictures it shows, then past weeks: marked ones before the
 * others.
 *
 * There is one way to save, whether the game asks for it, a tap leads to it or the player leaves: `send`. A career is one
 * record: its text, and with it the new pictures, so that whatever is stored has its pictures. If the device may be full, new
 * pictures come right behind, because the week comes first, and only stay if both copies of the career can take them. Later
 * they move to their buckets, but only if that is sure to leave room for the next save. Else they stay with the career.
 *
 * Past weeks only use room that nobody needs. One is kept if the next save still has room beside the one before, with a
 * large new picture. Otherwise the oldest go first, if they are enough, or it isn't kept.
 *
 * If a save finds no room all the same, it is compressed, which takes a moment, and so are those of the next hour. If it still
 * finds none, only past weeks give way: as many as it lacks, the oldest first, and none if all together wouldn't be enough.
 * Marked ones go last, and only for a new week, not for its pictures. After that it is stored without pictures that no bucket
 * has. These stay in memory, the player hears of it, and they are tried again when there is more. The shells never say why
 * they refuse, so nothing gives way there.
 *
 * A crash costs at most twenty seconds of play: `changes.ts` says how long a save may wait. A week is sent to the store
 * before its review is shown, because iPhones keep nothing that begins when the player leaves the page. Payments and
 * releases can't be taken back, so they are stored at once, too (`hurrySave`). Only the latest save counts: no older one is
 * written after it.
 */

import { whenPageIsIdle } from '../../platform/idle';
import type { JsonRecord } from '../../platform/store/json';
import { uptime } from '../clock';
import type { ImageStore } from '../images/picture';
import { splitStateForSave } from '../images/take-pictures-out';
import { movePictures, notePictures } from '../images/write-pictures';
import type { Career } from '../record/career';
import { NO_CAREER } from '../record/identity';
import { buildSlimSave } from '../record/slim-copy';
import { appStateSaveLock, currentSlot, saveGlobalAppState } from '../slots/app-state';
import { careerText, looksLikeRealSave } from '../slots/envelope';
import { onCareerReplaced, state } from '../state';
import { steps } from '../steps';
import { deliverWhatIsOwed, isSomethingOwed } from '../this-career';
import { wait } from '../wait';
import {
  changesMade,
  confirmStored,
  isStoredSince,
  lastStored,
  markChanged,
  takeChanges,
  timeToSpare,
} from './changes';
import { chartWorldWritten, writeArtistsAlone, writeChartWorld } from './chart-world-store';
import { addReplacedCovers, noteSeen, takeUnneededPictures } from './past-pictures';
import { lacking, lookForRoom, noteRefusal } from './room';
import { isStill, quietTimeLeft, session } from './session';
import { publishRow } from './slot-registry';
import { forgetOutcomes, noteOutcome, noteSilence, type Part, saveTrouble } from './trouble';
import { whenIdle, writeCareer } from './write-career';

/** Corrections to the career before every save. */
export const beforeSave = steps('before a save');

/** In milliseconds: how long a save waits for further requests, and then for a free moment of the page. */
const SMALL = { pause: 900, latest: 1_800 };
const LARGE = { pause: 2_400, latest: 6_500 };
const SETTLED = { pause: 4_500, latest: 8_000 };
/** A save that is overdue waits this long for the page to show what the player has just done. */
const SOON_MS = 50;

let isAsked = false;
let timer: ReturnType<typeof setTimeout> | undefined;
let stopWaiting: (() => void) | undefined;

/**
 * Asks for a save. Several requests in a row lead to one save in the next free moment. It can't be delayed for ever.
 */
export function saveGame(): void {
  if (!state.name || state.name === NO_CAREER || session.isDeleting || session.isRestoring) return;
  isAsked = true;
  saveOnceSettled();
}

/** Saves when the hands have settled, in case a button has changed the career without asking for a save. */
export function saveOnceSettled(): void {
  markChanged();
  const { pause, latest } = !isAsked ? SETTLED : isLarge() ? LARGE : SMALL;
  clearTimeout(timer);
  timer = setTimeout(() => saveSoon(latest), Math.min(pause, timeToSpare()));
}

/** Saves in the next free moment, after so many milliseconds at the latest. It doesn't count as a change. */
export function saveSoon(latest: number): void {
  stopWaiting?.();
  stopWaiting = whenPageIsIdle(save, Math.min(latest, Math.max(1, timeToSpare() + SOON_MS)));
}

function save(): void {
  const wait = holdTime();
  clearTimeout(timer);
  if (wait > 0) timer = setTimeout(save, wait);
  else send();
}

/** How soon to look for a free moment again when a save is overdue. */
const NEXT_LOOK_MS = 100;

/**
 * How long a save must wait before it can start, in milliseconds. Writing the career as text blocks the phone, so it
 * waits while the player's hands are busy and while heavy screens open, but not once it is overdue. It always waits for
 * the end of a week, for the first look at the next one, and for what the player has paid for.
 */
export function holdTime(): number {
  const mustWait = session.isWeekRunning || isStill() || isSomethingOwed();
  const quiet = quietTimeLeft();
  const spare = timeToSpare();
  if (!mustWait && (spare <= 0 || (quiet === 0 && !session.isTouched))) return 0;
  return Math.min(Math.max(350, quiet + 250), Math.max(NEXT_LOOK_MS, spare));
}

function isLarge(): boolean {
  return (
    state.songs.length >= 40 ||
    state.projects.length >= 12 ||
    state.posts.length >= 200 ||
    state.instapicPosts.length >= 80 ||
    state.tiktokVideos.length >= 80
  );
}

const MOST_WEEKS = 2;
const PATIENCE_MS = 1_000;

/** Call this before a week. Whoever plays faster than their phone stores waits for it now and then. */
export async function readyForWeek(): Promise<void> {
  deliverWhatIsOwed();
  // If the game is closed right after the week, there is no time to find out.
  void lookForRoom();
  if (state.week - lastStored.week < MOST_WEEKS || saveTrouble.value?.missing === 'career') return;
  await Promise.race([whenIdle(currentSlot()), wait(PATIENCE_MS)]);
}

/** What has reached the store: the career with its card, its charts, and all its new pictures. */
type Stored = Record<Part, boolean>;

const NOTHING: Stored = { career: false, charts: false, pictures: false };

let latest: { change: number; answer: Promise<Stored> } | undefined;

/** Saves the running career at once. True only if all of it has reached the store; if it is false, stay where you are. */
export const flushSaveNow = (): Promise<boolean> =>
  saveNow().then(({ career, charts, pictures }) => career && charts && pictures);

/** The same for whoever doesn't need the pictures: on a full phone, new ones may be missing for long. */
export const flushCareer = (): Promise<boolean> => saveNow().then(({ career, charts }) => career && charts);

/** The same for whoever doesn't need the charts either. */
export const flushCareerAlone = (): Promise<boolean> => saveNow().then(({ career }) => career);

/** When several exit events arrive together, they share one save, unless the career has changed in between. */
function saveNow(): Promise<Stored> {
  if (latest?.change === changesMade()) return latest.answer;
  if (!state.name || state.name === NO_CAREER || session.isDeleting) return Promise.resolve(NOTHING);

  deliverWhatIsOwed();
  // Timers and the week change the career without requesting a save, so something may have changed.
  const change = markChanged();
  const answer = flush(change).finally(() => {
    if (latest?.answer === answer) latest = undefined;
  });
  latest = { change, answer };
  return answer;
}

/** If each write takes that long to fail, new saves begin before the last one is over. */
const LONGEST_FLUSH_MS = 90_000;

async function flush(change: number): Promise<Stored> {
  try {
    send();
    const stored = await Promise.race([everythingWritten(), wait(LONGEST_FLUSH_MS)]);
    return stored && isStoredSince(change) ? stored : NOTHING;
  } catch (error) {
    console.error('[SaveSystem] flush failed', error);
    return NOTHING;
  }
}

function maySave(career: Career): boolean {
  const belongsHere = career.saveSlot === undefined || Number(career.saveSlot) === currentSlot();
  // After a failed load, `state` holds a blank career. It must never overwrite a real one.
  const isBlank = career.songs.length === 0 && career.projects.length === 0 && !(career.week > 1);
  return (
    belongsHere &&
    !session.isDeleting &&
    !session.isRestoring &&
    !session.isTakenOver &&
    Boolean(career.name) &&
    career.name !== NO_CAREER &&
    (session.isReady || !isBlank)
  );
}

const isPlayed = (slot: number): boolean => slot === currentSlot() && maySave(state);

let lastCommitAt = Number.NEGATIVE_INFINITY;
/** Milliseconds since the store last confirmed a career. */
export const timeSinceCommit = (): number => uptime() - lastCommitAt;

/** The launcher's cards are updated one after another, each after its career has been confirmed. */
let lastCard: Promise<boolean> = Promise.resolve(true);
/** Whether the career has all its pictures in the store. */
let lastPictures: Promise<boolean> = Promise.resolve(true);

/** Stores the career as it is now, with everything that belongs to it. */
function send(): void {
  clearTimeout(timer);
  stopWaiting?.();
  isAsked = false;
  if (!maySave(state)) return;
  beforeSave.run();
  const slot = currentSlot();
  const change = takeChanges();
  state.saveSlot = slot;

  const { slim, images, text } = takeApart(state);
  if (session.hasImages && images) {
    addReplacedCovers(slot, images);
    notePictures(slot, images, (unshown) => takeUnneededPictures(slot, images, unshown));
    noteSeen(images);
  }
  const written = writeCareer(slot, text, state.week);
  const pictures = written.then(async (saved) => {
    const refused = saved && session.hasImages ? await movePictures(slot, saved.pictures, mayTake) : 0;
    // Whether the career can keep them shows at the next save.
    if (refused > 0) await noteRefusal(refused);
    return refused === 0 && (saved?.isWhole ?? false);
  });
  lastPictures = pictures;
  void pictures.then((answer) => lastPictures === pictures && follow('pictures', slot, answer));
  if (session.hasChartWorld) {
    writeChartWorld(slot);
    const charts = chartWorldWritten();
    void charts.then((answer) => charts === chartWorldWritten() && follow('charts', slot, answer !== false));
  }
  saveGlobalAppState();

  // An avatar that comes with the game is not in the image store, but the launcher's card should still show it.
  const avatar = images?.avatar ?? state.avatar;
  lastCard = lastCard.then(() => publish(slot, slim, change, written, avatar)).catch(() => false);
}

/** Pictures only get more room than they have if the next save is sure to find its own. */
async function mayTake(size: number): Promise<boolean> {
  await lookForRoom();
  return lacking(size) === 0;
}

/** Stores the chart world at once, after the player has changed it. */
export function persistChartDataNow(): void {
  if (!maySave(state) || !session.hasChartWorld) return;
  writeChartWorld(currentSlot());
  writeArtistsAlone(currentSlot());
}

function takeApart(career: Career): { slim: JsonRecord; images?: ImageStore; text: string[] | null } {
  try {
    return splitStateForSave(career);
  } catch (error) {
    console.error('[SaveSystem] pictures could not be taken out; saved without them', error);
    const slim = buildSlimSave(career);
    return { slim, text: careerText(slim) };
  }
}

async function publish(
  slot: number,
  career: JsonRecord,
  change: number,
  written: Promise<unknown>,
  avatar?: string | null,
): Promise<boolean> {
  const tellPlayer = () => isPlayed(slot) && noteSilence(lastStored.week);
  // When a phone wakes up, this timer may fire before an answer that has already arrived. So it waits a little longer
  // for that answer.
  let impatience = setTimeout(() => {
    impatience = setTimeout(tellPlayer, WAKING_MS);
  }, SILENCE_MS);
  // Whoever plays faster than their phone stores always has a later save under way.
  const isStored = (await written) !== null || (await whenIdle(slot));
  clearTimeout(impatience);
  if (isStored) {
    lastCommitAt = uptime();
    confirmStored(change);
    if (isPlayed(slot)) lastStored.week = Number(career.week);
  }
  follow('career', slot, isStored);
  return isStored && looksLikeRealSave(career) && publishRow(slot, career, { avatar, pause: 120 });
}

onCareerReplaced(() => {
  forgetOutcomes();
  void lookForRoom();
});

/** After this long without an answer from the store, the player is warned. */
const SILENCE_MS = 20_000;
const WAKING_MS = 1_000;
const NEXT_TRY_MS = 1_500;
const LATER_TRIES_MS = 15_000;
let nextTry: ReturnType<typeof setTimeout> | undefined;

/** What could not be stored is sent again without waiting for a new request: the player may have freed some space. */
function follow(part: Part, slot: number, isStored: boolean): void {
  if (!isPlayed(slot)) return;
  noteOutcome(part, isStored, lastStored.week);
  if (isStored) return;
  clearTimeout(nextTry);
  nextTry = setTimeout(save, saveTrouble.value ? LATER_TRIES_MS : NEXT_TRY_MS);
}

/** Waits until the latest saves are over. */
export async function everythingWritten(): Promise<Stored> {
  const last = lastPictures;
  const [pictures, charts, ...answers] = await Promise.all([
    last,
    chartWorldWritten(),
    whenIdle(currentSlot()),
    lastCard,
    appStateSaveLock,
  ]);
  if (last !== lastPictures) return everythingWritten();
  return { career: answers.every((answer) => answer !== false), charts: charts !== false, pictures };
}
