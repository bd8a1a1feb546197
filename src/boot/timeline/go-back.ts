import { formatMoney, listed } from '../../core/format';
import { splitStateForSave } from '../../core/images/take-pictures-out';
import { orZero } from '../../core/numbers';
import { saveGame } from '../../core/page';
import type { Career } from '../../core/record/career';
import { lacksPicture } from '../../core/record/fill';
import { Refusal } from '../../core/refusal';
import { forgetWrittenChartWorld } from '../../core/saving/chart-world-store';
import { replacedCovers, showAgain } from '../../core/saving/past-pictures';
import { rehydrate } from '../../core/saving/rehydrate';
import { flushCareer, flushSaveNow } from '../../core/saving/save-game';
import { session } from '../../core/saving/session';
import { keepOnly, timelineOf } from '../../core/saving/timeline';
import { replaceCareer } from '../../core/saving/write-career';
import { appState, currentSlot, saveGlobalAppState } from '../../core/slots/app-state';
import { CURRENT_VERSION, careerIn, type NewPictures } from '../../core/slots/envelope';
import { state } from '../../core/state';
import { forThisCareer } from '../../core/this-career';
import { untilShown } from '../../core/wait';
import { sentence } from '../../i18n/sentence';
import { removeGrave } from '../../life/death/past-life';
import { reloadInto } from '../../platform/reload';
import type { JsonRecord } from '../../platform/store/json';
import { loadPatiently, persistence } from '../../platform/store/store';
import { whenUncovered } from '../../shell/overlays/modal';
import { dismissOperationNotice, operationNotice } from '../../shell/overlays/operation-notice';
import { confirmSheet } from '../../shell/overlays/question';
import { cameSince, forgetSentWires } from '../../tools/member/wires/wires';
import { greet, loadSavedGame } from '../load-career';
import { isSameArtist } from '../same-artist';

declare module '../../core/record/career' {
  interface Career {
    /** The past week to which the player returned last. */
    mogulLastRewindWeek?: number;
  }
}

const TITLE = 'Going Back';

/** Asks before the career returns to this past week. The week is read first, in case it can't be. */
export async function mogulRestoreSnapshot(key: string): Promise<void> {
  const found = careerIn(await forThisCareer(persistence.load(key)));
  if (!found) throw new Refusal('Snapshot unavailable', 'This rewind point could not be loaded.');
  if (!isSameArtist(found.state, state as Career & JsonRecord)) {
    throw new Refusal('Another Artist', sentence`This week belongs to ${String(found.state.name)}.`);
  }
  const week = orZero(found.state.week);
  confirmSheet(whatIsLost(found.state), () => mogulConfirmRestore(key), {
    title: sentence`Back to week ${week}?`,
    yesLabel: 'Go back',
    noLabel: 'Stay',
  });
}

function whatIsLost(past: JsonRecord): string {
  const { week, cash, songs } = past;
  const weeks = state.week - orZero(week);
  // Money that came from another career since then stays.
  const dollars = Math.floor(state.cash - orZero(cash) - cameSince(past));
  const newSongs = state.songs.length - (Array.isArray(songs) ? songs.length : 0);
  const lost = [
    weeks > 0 && (weeks === 1 ? '1 week' : sentence`${weeks} weeks`),
    dollars > 0 && formatMoney(dollars),
    newSongs > 0 && (newSongs === 1 ? '1 song' : sentence`${newSongs} songs`),
  ].filter((each) => each !== false);
  const others = 'All other protected weeks are removed.';
  const loss =
    lost.length > 0
      ? sentence`${state.name} loses ${listed(lost)}.`
      : sentence`${state.name} loses everything that has happened since.`;
  return `${loss} ${others}`;
}

/** The player has chosen a week. The career is still saved before it counts as being restored. */
let isGoing = false;

/**
 * Returns to a past week. It is stored as the career of the slot first, and then opened like any other, so that the game
 * may be closed at any moment: the player finds either the one or the other. The other past weeks go last.
 */
export async function mogulConfirmRestore(key: string): Promise<void> {
  if (isGoing || session.isRestoring || session.isDeleting || session.isWeekRunning) return;
  isGoing = true;
  await goBackTo(key).finally(() => {
    isGoing = false;
  });
}

async function goBackTo(key: string): Promise<void> {
  const slot = currentSlot();
  operationNotice(TITLE, 'Saving where you are now…', 'working');
  await untilShown();
  const { savedAt = 0 } = timelineOf(slot).find((point) => point.key === key) ?? {};
  // On a full device, this week may give way to the save.
  const found = careerIn(await persistence.load(key));
  // The past week needs the charts of today, so they must be in the store.
  if (!(await flushCareer())) {
    operationNotice('Still Here', "Nothing has changed. This device couldn't save your career.", 'error');
    return;
  }
  const pictures = found && (await picturesOf(slot, savedAt, found.pictures));
  if (!found || found.version > CURRENT_VERSION || !pictures) {
    operationNotice('Still Here', "Nothing has changed. This device couldn't read that week.", 'error');
    return;
  }

  session.isRestoring = true;
  const [left, { graveyard }] = [state, appState];
  try {
    const past = rehydrate(found.version, found.state);
    const { week } = past;
    Object.assign(past, { saveSlot: slot, mogulLastRewindWeek: week });
    // Weeks of older games have no mark. Without it, what was wired to the career since would be lost.
    past.lifeMark ||= state.lifeMark;
    forgetSentWires(slot, past);
    operationNotice(TITLE, sentence`Opening week ${week}…`, 'working');
    const hideAgain = showAgain(slot, pictures, savedAt);
    const { text } = splitStateForSave(past);
    // The grave goes first: if the game is closed now, the artist dies again and gets another.
    removeGrave();
    await saveGlobalAppState();
    if (!(await replaceCareer(slot, text, pictures))) {
      hideAgain();
      throw new Error('The past week was not stored');
    }

    const covers = shownCovers();
    forgetWrittenChartWorld();
    if ((await loadSavedGame()) !== 'ready') {
      // The past week is stored but not open. Nothing may save the later one over it until the page is gone.
      reloadInto(slot);
      return;
    }
    keepCovers(covers);
    await keepOnly(slot, key);
    session.isRestoring = false;
    void flushSaveNow();
    dismissOperationNotice();
    const answer = sentence`Career restored to Week ${week}. Older rewind points were cleared.`;
    whenUncovered(() => greet('Timeline Restored', answer, 'success'));
  } catch (error) {
    console.error('[TIMELINE] the career did not go back', error);
    session.isRestoring = false;
    if (state === left) appState.graveyard = graveyard;
    // The store may have taken the past week after all, so the career is saved once more.
    saveGame();
    operationNotice('Still Here', "Nothing has changed. This device couldn't store that week.", 'error');
  }
}

/** Replaced weeks that couldn't be read when the player last wanted to go back. */
const unreadable = new Set<string>();

/**
 * Albums and backups have replaced pictures after this week. The weeks that a backup replaced have theirs, and the earliest
 * are right. Null if one can't be read now; one that is gone or damaged keeps no other from coming back.
 */
async function picturesOf(slot: number, savedAt: number, own: NewPictures = {}): Promise<NewPictures | null> {
  let pictures: NewPictures = {};
  let until = Number.POSITIVE_INFINITY;
  for (const point of timelineOf(slot).filter(({ bookmarked, savedAt: at }) => bookmarked && at > savedAt)) {
    const found = await loadPatiently(point.key, [250, 250]);
    if (found === undefined && !unreadable.has(point.key)) {
      unreadable.add(point.key);
      return null;
    }
    const replaced = careerIn(found)?.pictures;
    pictures = { ...pictures, ...replacedCovers(slot, point.savedAt, until), ...replaced };
    until = point.savedAt;
  }
  return { ...pictures, ...replacedCovers(slot, savedAt, until), ...own };
}

const WORKS = ['songs', 'projects'] as const;

/** The covers that the player sees now, by the work that shows them. */
const shownCovers = (): ReadonlyMap<string, string> =>
  new Map(
    WORKS.flatMap((list) =>
      state[list].flatMap(({ id, coverArt }) => (coverArt ? [[`${list} ${id}`, coverArt] as const] : [])),
    ),
  );

/** Gives works without a cover the one that they had a moment ago. */
function keepCovers(covers: ReadonlyMap<string, string>): void {
  for (const list of WORKS) {
    for (const work of state[list]) {
      const cover = covers.get(`${list} ${work.id}`);
      if (cover && lacksPicture(work, 'coverArt')) work.coverArt = cover;
    }
  }
}
