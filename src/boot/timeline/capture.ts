import { type CareerCopy, copyCareer } from '../../core/career-copy';
import { now } from '../../core/clock';
import type { ImageStore } from '../../core/images/picture';
import { loadImageStore } from '../../core/images/read-pictures';
import { slotPictures } from '../../core/images/stored-pictures';
import { splitStateForSave } from '../../core/images/take-pictures-out';
import { count } from '../../core/numbers';
import { orNothing } from '../../core/or-nothing';
import { showToast } from '../../core/page';
import type { Career } from '../../core/record/career';
import { NO_CAREER } from '../../core/record/identity';
import { hasUnsavedChanges } from '../../core/saving/changes';
import { rehydrate } from '../../core/saving/rehydrate';
import { flushSaveNow, holdTime } from '../../core/saving/save-game';
import { isOpenHere, session } from '../../core/saving/session';
import { keepPoint, weeksOnTheWay } from '../../core/saving/timeline';
import { whenIdle } from '../../core/saving/write-career';
import { currentSlot } from '../../core/slots/app-state';
import { CURRENT_VERSION, type UnwrappedCareer, writeEnvelope } from '../../core/slots/envelope';
import { state } from '../../core/state';
import { careerMemory, forThisCareer, later } from '../../core/this-career';
import { sentence } from '../../i18n/sentence';
import { whenPageIsIdle } from '../../platform/idle';
import { wholeText } from '../../platform/store/json';

/** A career at one moment that isn't in the store yet. */
interface Taken {
  slot: number;
  career: Career;
  savedAt: number;
}

/** Weeks that wait for a free moment, because writing a long career as text takes as long as a save. */
const waiting = careerMemory<readonly Taken[]>(() => []);
/** They are stored one after another. Side by side, they would hold up the career's own save. */
const isStoring = careerMemory(() => false);
/** If more are waiting, they get no free moment: whoever closes the game loses them, and their copies fill the memory. */
const MOST_WAITING = 2;

const LOOK_AGAIN_MS = 600;
/** The save of the running career comes first, but it can't hold up a past week for ever. */
const LONGEST_WAIT_MS = 8_000;
const IDLE_MS = 2_000;

const take = (career: Career): Taken => ({ slot: currentSlot(), career, savedAt: now() });

/** Keeps the week that ends now, so that the player can come back to it. */
export function mogulCaptureTimelineSnapshot({ career }: Pick<CareerCopy, 'career'>): void {
  if (!session.isReady || !career.name || career.name === NO_CAREER) return;
  waiting.set([...waiting.value, take(career)]);
  weeksOnTheWay.set([...weeksOnTheWay.value, career]);
  if (isStoring.value) return;
  isStoring.set(true);
  later(LOOK_AGAIN_MS, storeNext);
}

function storeNext(): void {
  const [oldest] = waiting.value;
  if (!oldest) {
    isStoring.set(false);
    return;
  }
  if (waiting.value.length > MOST_WAITING) {
    void storeOldest();
    return;
  }
  const isEarly = hasUnsavedChanges() && now() - oldest.savedAt < LONGEST_WAIT_MS;
  if (isEarly || holdTime() > 0) later(LOOK_AGAIN_MS, storeNext);
  else whenPageIsIdle(storeOldest, IDLE_MS);
}

async function storeOldest(): Promise<void> {
  await whenIdle(currentSlot());
  const [oldest, ...others] = waiting.value;
  waiting.set(others);
  if (oldest) await keepTaken(oldest);
  // Another career may be open by now.
  if (!isStoring.value) return;
  const isRacing = oldest && others.length >= MOST_WAITING;
  later(isRacing ? 0 : LOOK_AGAIN_MS, storeNext);
}

/** Stores all weeks that are still waiting, because the player wants to see them or leaves the game. */
export async function storeWaitingWeeks(): Promise<void> {
  const taken = waiting.value;
  waiting.set([]);
  for (const week of taken) await keepTaken(week);
}

async function keepTaken(taken: Taken): Promise<boolean> {
  try {
    return await keep(taken);
  } finally {
    weeksOnTheWay.set(weeksOnTheWay.value.filter((week) => week !== taken.career));
  }
}

/**
 * Pictures stay where they are. If a backup is about to replace the career, those that its `older` ones will replace come
 * along, and the week is marked.
 */
async function keep(
  { slot, career, savedAt }: Taken,
  older?: Readonly<ImageStore>,
  stored: ImageStore | null = null,
): Promise<boolean> {
  const pieces = orNothing('Keeping a week', () => {
    const { slim, images, text } = splitStateForSave(career);
    const replaced = Object.entries({ ...stored, ...images }).filter(
      ([key, picture]) => older && key in older && older[key] !== picture,
    );
    const pictures = Object.fromEntries(replaced);
    return writeEnvelope({ saveVersion: CURRENT_VERSION, state: slim, pictures }, text);
  });
  if (!pieces) return false;
  const json = wholeText(pieces);
  const week = count(career.week);
  const point = {
    key: `mogul_timeline_${slot}_${week}_${savedAt}`,
    week,
    cash: count(career.cash),
    fans: count(career.fans),
    songs: career.songs.length,
    savedAt,
    date: '',
    label: '',
    bookmarked: older !== undefined,
  } as const;
  return keepPoint(slot, point, json);
}

/**
 * Keeps a career that an older copy of it is about to replace, together with its pictures. True if the player can come
 * back to all of it.
 */
export async function keepReplaced(
  slot: number,
  { version, state: stored }: UnwrappedCareer,
  older: Readonly<ImageStore>,
): Promise<boolean> {
  // This game can't tell what its figures mean.
  if (version > CURRENT_VERSION) return false;
  if (isOpenHere(slot)) {
    await storeWaitingWeeks();
    return keep(take(copyCareer().career), older);
  }
  const images = await loadImageStore(slot);
  const isKept = await keep({ slot, career: rehydrate(version, stored), savedAt: now() }, older, images);
  return isKept && slotPictures(slot).isWhole;
}

/** Keeps the running week at once, because the player asked for it. */
export async function mogulCaptureNow(): Promise<void> {
  const { week } = state;
  // The week itself is kept without its pictures. It has those that are saved after this moment.
  const savedAt = now();
  void flushSaveNow();
  const { career } = copyCareer();
  weeksOnTheWay.set([...weeksOnTheWay.value, career]);
  if (await forThisCareer(keepTaken({ ...take(career), savedAt }))) {
    showToast('Week Protected', sentence`Week ${week} is available to rewind.`, 'success');
  } else {
    showToast('Not Protected', sentence`This device has no room for week ${week}.`, 'error');
  }
}
