import type { JsonRecord } from '../../platform/store/json';
import { uptime } from '../clock';
import { type SplitCareer, splitStateForSave } from '../images/take-pictures-out';
import { imagesSaved, queueImageSave } from '../images/write-pictures';
import type { Career } from '../record/career';
import { NO_CAREER } from '../record/identity';
import { buildSlimSave } from '../record/slim-copy';
import { appStateSaveLock, currentSlot, saveGlobalAppState } from '../slots/app-state';
import { saveToSQLite, whenIdle } from '../slots/career-store';
import { looksLikeRealSave } from '../slots/envelope';
import { onCareerReplaced, state } from '../state';
import { isSomethingOwed } from '../this-career';
import { confirmStored, savedWeeks, takeChanges, timeToSpare } from './changes';
import { chartWorldWritten, writeArtistsAlone, writeChartWorld } from './chart-world-store';
import { isStill, quietTimeLeft, session } from './session';
import { publishRow } from './slot-registry';
import { forgetOutcomes, noteOutcome, noteSilence, type Part, saveTrouble } from './trouble';

export interface CheckpointOptions {
  /** From the periodic timer: the chart world can wait. */
  periodic?: boolean;
  /** The game is being left, or the next week begins: nothing delays it. */
  atOnce?: boolean;
}

let lastCommitAt = Number.NEGATIVE_INFINITY;
/** How long ago the store last confirmed a career. */
export const timeSinceCommit = (): number => uptime() - lastCommitAt;

let held: ReturnType<typeof setTimeout> | undefined;
/** Registry rows are published one after another, each after its career was confirmed. */
let publishing: Promise<boolean> = Promise.resolve(true);

/** When there is no time to lose, the first free moment will do. */
const NEXT_LOOK_MS = 100;

/**
 * How long a save has to wait now: nothing is serialised while a week rolls, a finger moves or the answer to a payment is
 * on its way. Heavy screens have the phone to themselves as well, unless too much would be lost by then.
 */
export function holdTime(): number {
  const isBusy = session.isWeekRunning || session.isTouched || isStill() || isSomethingOwed();
  const quiet = quietTimeLeft();
  const spare = timeToSpare(state.week);
  if (!isBusy && (quiet === 0 || spare === 0)) return 0;
  return spare === 0 ? NEXT_LOOK_MS : Math.min(Math.max(350, quiet + 250), Math.max(NEXT_LOOK_MS, spare));
}

/** Takes the career as it is at this moment and sends it to the store, if it may be saved at all. */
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
  // After a failed load the record of a fresh page is in memory. It must never replace a career.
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

function build({ periodic }: CheckpointOptions): void {
  const slot = currentSlot();
  const change = takeChanges(state.week);
  state.saveSlot = slot;

  const { slim, images, text } = takeApart(state);
  saveToSQLite(slot, slim, text);
  if (session.hasImages) {
    queueImageSave(slot, images);
    void imagesSaved(slot).then((isSaved) => follow('pictures', slot, isSaved));
  }
  if (session.hasChartWorld && !periodic) {
    writeChartWorld(slot);
    void chartWorldWritten().then((answer) => follow('charts', slot, answer !== false));
  }
  saveGlobalAppState();

  // A shipped picture is none of the career's own images, and its card shows it all the same.
  const avatar = images.avatar ?? state.avatar;
  publishing = publishing.then(() => publish(slot, slim, change, avatar)).catch(() => false);
}

/** Stores the industry as the player has just shaped it, without waiting for the next save. */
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
  const tellPlayer = () => isPlayed(slot) && noteSilence(savedWeeks.stored);
  // After a phone has slept, the time is over before an answer can be heard that lies there already.
  let impatience = setTimeout(() => {
    impatience = setTimeout(tellPlayer, WAKING_MS);
  }, PATIENCE_MS);
  const isStored = await whenIdle(slot);
  clearTimeout(impatience);
  if (isStored) {
    lastCommitAt = uptime();
    confirmStored(change);
    if (isPlayed(slot)) savedWeeks.stored = Number(career.week);
  }
  follow('career', slot, isStored);
  if (!isStored) return false;
  return looksLikeRealSave(career) && publishRow(slot, career, { avatar, pause: 120 });
}

onCareerReplaced(forgetOutcomes);

/** After so long without an answer the player should know. */
const PATIENCE_MS = 20_000;
const WAKING_MS = 1_000;
const NEXT_TRY_MS = 1_500;
const LATER_TRIES_MS = 15_000;
let nextTry: ReturnType<typeof setTimeout> | undefined;

const isPlayed = (slot: number): boolean => slot === currentSlot() && maySave(state);

/** What has not arrived is sent again without being asked for: the player may have made room. */
function follow(part: Part, slot: number, isStored: boolean): void {
  if (!isPlayed(slot)) return;
  noteOutcome(part, isStored, savedWeeks.stored);
  if (isStored) return;
  clearTimeout(nextTry);
  nextTry = setTimeout(performActualSave, saveTrouble.value ? LATER_TRIES_MS : NEXT_TRY_MS);
}

/** True when everything that the latest checkpoints sent has arrived. */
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
