import type { JsonRecord } from '../../platform/store/json';
import { uptime } from '../clock';
import type { ImageStore } from '../images/picture';
import { splitStateForSave } from '../images/take-pictures-out';
import { imagesSaved, queueImageSave } from '../images/write-pictures';
import type { Career } from '../record/career';
import { NO_CAREER } from '../record/identity';
import { state } from '../state';
import { appStateSaveLock, currentSlot, saveGlobalAppState } from './app-state';
import { saveToSQLite, whenIdle } from './career-store';
import { chartWorldWritten, writeArtistsAlone, writeChartWorld } from './chart-world-store';
import { looksLikeRealSave } from './envelope';
import { changesMade, confirmStored, quietTimeLeft, session } from './session';
import { buildSlimSave } from './slim-copy';
import { publishRow } from './slot-registry';

export interface CheckpointOptions {
  /** From the periodic timer: the chart world can wait. */
  periodic?: boolean;
  /** The game is being left: nothing delays it. */
  lifecycle?: boolean;
}

let lastCommitAt = Number.NEGATIVE_INFINITY;
/** How long ago the store last confirmed a career. */
export const timeSinceCommit = (): number => uptime() - lastCommitAt;

let held: ReturnType<typeof setTimeout> | undefined;
/** Registry rows are published one after another, each after its career was confirmed. */
let publishing: Promise<boolean> = Promise.resolve(true);

/**
 * How long a save has to wait now: nothing is serialised while a week rolls, a heavy screen is built or a finger
 * moves.
 */
export function holdTime(): number {
  const quiet = quietTimeLeft();
  return session.isWeekRunning || session.isTouched || quiet > 0 ? Math.max(350, quiet + 250) : 0;
}

/** Takes the career as it is at this moment and sends it to the store, if it may be saved at all. */
export function performActualSave(options: CheckpointOptions = {}): void {
  if (!maySave(state)) return;
  const wait = options.lifecycle ? 0 : holdTime();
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
  const change = changesMade();
  state.saveSlot = slot;

  const { slim, images } = takeApart(state);
  saveToSQLite(slot, slim);
  if (session.hasImages) queueImageSave(slot, images);
  if (session.hasChartWorld && !periodic) writeChartWorld(slot);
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

function takeApart(career: Career): { slim: JsonRecord; images: ImageStore } {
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
  if (!(await whenIdle(slot))) return false;
  lastCommitAt = uptime();
  confirmStored(change);
  return looksLikeRealSave(career) && publishRow(slot, career, { avatar, pause: 120 });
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
