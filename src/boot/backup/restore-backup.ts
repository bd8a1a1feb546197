import { pictureUnder } from '../../core/images/picture';
import { slotPictures } from '../../core/images/stored-pictures';
import { splitStateForSave } from '../../core/images/take-pictures-out';
import { blankCareer } from '../../core/record/career';
import { NO_CAREER } from '../../core/record/identity';
import { forgetWrittenChartWorld } from '../../core/saving/chart-world-store';
import { showAgain } from '../../core/saving/past-pictures';
import { readCareer } from '../../core/saving/read-career';
import { migrate } from '../../core/saving/rehydrate';
import { clearSlotLeftovers } from '../../core/saving/remove-career';
import { everythingWritten, flushSaveNow } from '../../core/saving/save-game';
import { isOpenHere, session } from '../../core/saving/session';
import { publishRow, slotRegistry, updateRegistry } from '../../core/saving/slot-registry';
import { replaceCareer } from '../../core/saving/write-career';
import { appState, currentSlot, saveGlobalAppState } from '../../core/slots/app-state';
import { slotClearing } from '../../core/slots/career-store';
import { CURRENT_VERSION, careerText, type UnwrappedCareer } from '../../core/slots/envelope';
import { replaceState, state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { isQuicklyDrawn } from '../../platform/pictures';
import { dismissOperationNotice, operationNotice } from '../../shell/overlays/operation-notice';
import { forgetSentWires } from '../../tools/member/wires/wires';
import { loadSavedGame } from '../load-career';
import { portraitOf } from '../portrait';
import { retireBootRead } from '../read-device';
import { isSameArtist } from '../same-artist';
import { keepReplaced } from '../timeline/capture';
import { onCareerRestored, working } from './progress';
import { type CheckedBackup, safePictures } from './read-backup';

const TITLE = 'Restoring Backup';

/** The career that a restore into this slot replaces, if it can be read. The running one is taken as it is played. */
export async function replacedCareer(slot: number): Promise<UnwrappedCareer | null | undefined> {
  return isOpenHere(slot) ? { version: CURRENT_VERSION, state: { ...state } } : readCareer(slot);
}

/**
 * Writes a checked career into the slot. It counts as restored once it has been read back. If something fails before
 * that, nothing has changed; later problems aren't reported as a failure. `askAgain` is called instead if the player was
 * promised a way back to the replaced career, and there is none.
 */
export async function restoreBackup(
  backup: CheckedBackup,
  slot: number,
  askAgain?: () => void,
): Promise<void> {
  if (session.isRestoring) return;
  // The week that is replaced may have pictures that were chosen a moment ago.
  if (isOpenHere(slot)) void flushSaveNow();
  session.isRestoring = true;
  let isCommitted = false;
  try {
    await working(TITLE, `Securing career data in slot ${slot}…`);
    const { core, images, isComplete } = await takeApart(backup, slot);
    // Wait for running saves, which would still update the launcher's card with figures of the old career.
    await everythingWritten();
    const before = await replacedCareer(slot);
    // The slot may also contain remains of an interrupted deletion.
    const isForeign = before ? !isSameArtist(before.state, core) : slotRegistry()[slot]?.name !== core.name;
    // Backups of older games have no mark. Without it, what was wired to the career since would be lost.
    if (before && !isForeign) core.lifeMark ||= before.state.lifeMark;
    const isLost = !isForeign && !(before && (await keepReplaced(slot, before, images)));
    if (isLost && askAgain) {
      dismissOperationNotice();
      askAgain();
      return;
    }
    forgetSentWires(slot, core);

    await working(TITLE, 'Writing songs, albums and history…');
    retireBootRead(slot);
    // Artwork that the file lacks is shown again, unless it had gone before.
    const hideAgain = showAgain(slot, images, backup.exportedAt);
    const saved = await replaceCareer(slot, careerText(core), images, isForeign);
    if (!saved) {
      hideAgain();
      throw new Error('The store did not keep the career');
    }
    isCommitted = true;
    const isPlayingElsewhere = session.isReady && state.name !== NO_CAREER && slot !== currentSlot();
    if (!isPlayingElsewhere) closeCareer();

    if (isForeign) await clearForeignRecords(slot);
    const avatar = portraitOf({ state: core, pictures: images });
    const hasRow = await publishRow(slot, core, { avatar, pause: 180 });

    await working(TITLE, 'Merging artwork safely…');
    const hasArtwork = isComplete && saved.isWhole;

    // The main menu comes first. What the career asks of the player then waits until they open it.
    await onCareerRestored.runInTurn(slot);
    const isOpen = isPlayingElsewhere || (await open(slot));
    if (hasRow) reportSuccess(String(core.name), slot, isOpen, { hasArtwork, isLost });
    else reportWarnings(slot);
  } catch (error) {
    console.warn('[BACKUP] restore failed', error);
    if (isCommitted) reportWarnings(slot);
    else operationNotice('Restore Failed', `Nothing was imported. Slot ${slot} is unchanged.`, 'error');
  } finally {
    session.isRestoring = false;
  }
}

/** One of these is on the card in the list of careers. If it took long to draw, it would hold up each start. */
const PORTRAITS = ['avatar', 'soundifyPfp'];

async function takeApart({ career, careerVersion, images }: CheckedBackup, slot: number) {
  const { slim, images: own } = splitStateForSave({ ...migrate(careerVersion, career), saveSlot: slot });
  const artwork = safePictures({ ...own, ...images });
  for (const key of PORTRAITS) {
    const portrait = pictureUnder(artwork.images, key);
    if (!portrait || (await isQuicklyDrawn(portrait))) continue;
    delete artwork.images[key];
    artwork.isComplete = false;
  }
  return { core: slim, images: artwork.images, isComplete: artwork.isComplete };
}

/** Removes pictures and the chart world of another artist, because they would appear in the restored career. */
async function clearForeignRecords(slot: number): Promise<void> {
  // Its own pictures are stored with the career, and no bucket has them yet.
  const { owed, carried } = slotPictures(slot);
  clearSlotLeftovers(slot);
  Object.assign(slotPictures(slot), { owed, carried });
  void updateRegistry((rows) => {
    const row = rows[slot];
    if (row) row.avatar = null;
  });
  await slotClearing(slot);
}

/** Closes the running career, so that it can't be saved over the restored one. */
function closeCareer(): void {
  Object.assign(session, { isReady: false, isRendered: false });
  replaceState(blankCareer());
}

async function open(slot: number): Promise<boolean> {
  appState.currentSlot = slot;
  await saveGlobalAppState();
  await working(TITLE, `Verifying slot ${slot} in the main menu…`);
  forgetWrittenChartWorld();
  try {
    await loadSavedGame();
  } catch (error) {
    console.error('[BACKUP] the restored career could not be opened', error);
  }
  return session.isReady;
}

function reportSuccess(
  name: string,
  slot: number,
  isOpen: boolean,
  { hasArtwork, isLost }: { hasArtwork: boolean; isLost: boolean },
): void {
  const place = isOpen
    ? sentence`${name} is now in slot ${slot}.`
    : sentence`${name} is saved in slot ${slot}. Open it from the main menu.`;
  const missing =
    (hasArtwork ? '' : ' Some artwork could not be restored.') +
    (isLost ? " The earlier version couldn't be kept." : '');
  operationNotice('Backup Restored', place + missing, 'success');
}

function reportWarnings(slot: number): void {
  operationNotice(
    'Restore Finished With Warnings',
    `Slot ${slot} was written. Reopen the main menu to load it.`,
    'success',
  );
}
