import type { JsonRecord } from '../../platform/store/json';
import { uptime } from '../clock';
import { fitting, owedSize, slotPictures } from '../images/stored-pictures';
import { type SplitCareer, splitStateForSave } from '../images/take-pictures-out';
import { imagesSaved, notePictures, queueImageSave } from '../images/write-pictures';
import type { Career } from '../record/career';
import { NO_CAREER } from '../record/identity';
import { buildSlimSave } from '../record/slim-copy';
import { appStateSaveLock, currentSlot, saveGlobalAppState } from '../slots/app-state';
import { saveToSQLite, whenIdle } from '../slots/career-store';
import { looksLikeRealSave } from '../slots/envelope';
import { tryPicturesAgain } from '../slots/room';
import { onCareerReplaced, state } from '../state';
import { isSomethingOwed } from '../this-career';
import { confirmStored, lastStored, takeChanges, timeToSpare } from './changes';
import { chartWorldWritten, writeArtistsAlone, writeChartWorld } from './chart-world-store';
import { takeUnneededPictures } from './past-pictures';
import { isStill, quietTimeLeft, session } from './session';
import { publishRow } from './slot-registry';
import { makeRoom } from './timeline';
import { forgetOutcomes, noteOutcome, noteSilence, type Part, saveTrouble } from './trouble';

export interface CheckpointOptions {
  /** Set by the periodic timer. Such a save leaves out the chart world. */
  periodic?: boolean;
  /** Set when the game is being closed or a week has been played. Such a save is never delayed. */
  atOnce?: boolean;
}

let lastCommitAt = Number.NEGATIVE_INFINITY;
/** Milliseconds since the store last confirmed a career. */
export const timeSinceCommit = (): number => uptime() - lastCommitAt;

let held: ReturnType<typeof setTimeout> | undefined;
/** The launcher's cards are updated one after another, each after its career has been confirmed. */
let publishing: Promise<boolean> = Promise.resolve(true);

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

/** Copies the career as it is now and sends it to the store, if it may be saved at all. */
export function performActualSave(options: CheckpointOptions = {}): void {
  if (!maySave(state)) return;
  const wait = options.atOnce ? 0 : holdTime();
  if (wait > 0) {
    clearTimeout(held);
    held = setTimeout(performActualSave, wait, options);
    return;
  }
  build(options);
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

function build({ periodic, atOnce }: CheckpointOptions): void {
  const slot = currentSlot();
  const change = takeChanges();
  state.saveSlot = slot;

  const { slim, images, text } = takeApart(state);
  if (session.hasImages) notePictures(slot, images, (unshown) => takeUnneededPictures(slot, images, unshown));
  const pictures = Object.fromEntries(slotPictures(slot).owed);
  saveToSQLite(slot, slim, { text, pictures: fitting(pictures), atOnce });
  if (session.hasImages) {
    queueImageSave(slot, pictures);
    void imagesSaved(slot).then((isSaved) => follow('pictures', slot, isSaved));
  }
  if (session.hasChartWorld && !periodic) {
    writeChartWorld(slot);
    void chartWorldWritten().then((answer) => follow('charts', slot, answer !== false));
  }
  saveGlobalAppState();

  // An avatar that comes with the game is not in the image store, but the launcher's card should still show it.
  const avatar = images.avatar ?? state.avatar;
  publishing = publishing.then(() => publish(slot, slim, change, avatar)).catch(() => false);
}

/** Stores the chart world at once, after the player has changed it. */
export function persistChartDataNow(): void {
  if (!maySave(state) || !session.hasChartWorld) return;
  writeChartWorld(currentSlot());
  writeArtistsAlone(currentSlot());
}

function takeApart(career: Career): Omit<SplitCareer, 'text'> & Partial<SplitCareer> {
  try {
    return splitStateForSave(career);
  } catch (error) {
    console.error('[SaveSystem] pictures could not be taken out; saved without them', error);
    return { slim: buildSlimSave(career), images: {} };
  }
}

async function publish(
  slot: number,
  career: JsonRecord,
  change: number,
  avatar?: string | null,
): Promise<boolean> {
  const tellPlayer = () => isPlayed(slot) && noteSilence(lastStored.week);
  // When a phone wakes up, this timer may fire before an answer that has already arrived. So it waits a little longer
  // for that answer.
  let impatience = setTimeout(() => {
    impatience = setTimeout(tellPlayer, WAKING_MS);
  }, PATIENCE_MS);
  const isStored = await whenIdle(slot);
  clearTimeout(impatience);
  if (isStored) {
    lastCommitAt = uptime();
    confirmStored(change);
    if (isPlayed(slot)) lastStored.week = Number(career.week);
  }
  void follow('career', slot, isStored);
  if (!isStored) return false;
  return looksLikeRealSave(career) && publishRow(slot, career, { avatar, pause: 120 });
}

onCareerReplaced(forgetOutcomes);

/** After this long without an answer from the store, the player is warned. */
const PATIENCE_MS = 20_000;
const WAKING_MS = 1_000;
const NEXT_TRY_MS = 1_500;
const LATER_TRIES_MS = 15_000;
let nextTry: ReturnType<typeof setTimeout> | undefined;

const isPlayed = (slot: number): boolean => slot === currentSlot() && maySave(state);

/** What could not be stored is sent again without waiting for a new request: the player may have freed some space. */
async function follow(part: Part, slot: number, isStored: boolean): Promise<void> {
  if (!isPlayed(slot)) return;
  noteOutcome(part, isStored, lastStored.week);
  if (isStored) return;
  // Only the career itself may take the marked weeks.
  const isRoomMade = await makeRoom(part === 'career' ? 0 : (part === 'pictures' && owedSize(slot)) || 1);
  if (isRoomMade) tryPicturesAgain();
  clearTimeout(nextTry);
  nextTry = setTimeout(performActualSave, saveTrouble.value && !isRoomMade ? LATER_TRIES_MS : NEXT_TRY_MS);
}

/** True if everything from the latest saves has reached the store. */
export async function everythingWritten(): Promise<boolean> {
  const slot = currentSlot();
  const answers = await Promise.all([
    whenIdle(slot),
    publishing,
    imagesSaved(slot),
    chartWorldWritten(),
    appStateSaveLock,
  ]);
  return answers[0] === true && answers.every((answer) => answer !== false);
}
