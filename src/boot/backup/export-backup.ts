import { now } from '../../core/clock';
import { type ImageStore, isSharedKey } from '../../core/images/picture';
import { loadImageStore } from '../../core/images/read-pictures';
import { slotPictures } from '../../core/images/stored-pictures';
import { splitStateForSave } from '../../core/images/take-pictures-out';
import { buildSlimSave } from '../../core/record/slim-copy';
import { withoutPastPictures } from '../../core/saving/past-pictures';
import { readCareer } from '../../core/saving/read-career';
import { flushSaveNow } from '../../core/saving/save-game';
import { session } from '../../core/saving/session';
import { saveTrouble } from '../../core/saving/trouble';
import { currentSlot } from '../../core/slots/app-state';
import { safeStringify } from '../../core/slots/career-text';
import { CURRENT_VERSION, looksLikeRealSave, type UnwrappedCareer } from '../../core/slots/envelope';
import { state } from '../../core/state';
import { deliverWhatIsOwed } from '../../core/this-career';
import { wait } from '../../core/wait';
import { asNamed } from '../../i18n/in-language';
import { fileExit, handOverFile } from '../../platform/files';
import { isRecord, type JsonRecord, wholeText } from '../../platform/store/json';
import { operationNotice } from '../../shell/overlays/operation-notice';
import {
  BACKUP_FORMAT,
  BACKUP_VERSION,
  type BackupFile,
  backupFileName,
  backupIntegrityV2,
  countOf,
  isUnsafeName,
  UNNAMED_CAREER_VERSION,
} from './backup-file';
import {
  ArtworkTooLarge,
  limitBackupImages,
  type PackedArtwork,
  prepareCompleteBackupImages,
} from './pack-artwork';
import { working } from './progress';

const TITLE = 'Creating Backup';

/** Exports the slot's career as a file and tells the player. True if that worked. The stored career doesn't change. */
export async function exportBackup(slot: number): Promise<boolean> {
  try {
    await working(TITLE, `Preparing slot ${slot}…`);
    const found = await careerToExport(slot);
    if (!found) throw new Error('There is no career in this slot');

    await working(TITLE, 'Packing artwork and albums…');
    const images = mostSeenFirst(found.images);
    const artwork = await (fileExit() === 'ios'
      ? prepareCompleteBackupImages(images)
      : limitBackupImages(images));
    removeUnsafeNames(found.state);
    const json = safeStringify(backupFile(slot, found, artwork));
    if (json === null) throw new Error('The career cannot be written');
    await deliver(slot, backupFileName(found.state), json, artworkNote(artwork));
    return true;
  } catch (error) {
    console.warn('[BACKUP] export failed', error);
    const reason =
      error instanceof ArtworkTooLarge
        ? 'Artwork could not be packed completely. The game refused to create an incomplete backup.'
        : `Slot ${slot} was not changed.`;
    operationNotice('Export Failed', reason, 'error');
    return false;
  }
}

function backupFile(
  slot: number,
  { state, version }: { state: JsonRecord; version: number },
  { images, omitted, compressed }: PackedArtwork,
): BackupFile {
  return {
    format: BACKUP_FORMAT,
    version: BACKUP_VERSION,
    exportedAt: new Date(now()).toISOString(),
    slot,
    summary: {
      artist: state.name,
      week: state.week || 1,
      songs: countOf(state.songs),
      albums: countOf(state.projects),
    },
    state,
    images,
    artworkOmitted: omitted,
    artworkComplete: omitted === 0 && slotPictures(slot).isWhole,
    artworkCompressed: compressed,
    integrity: { scheme: 'CVT-INTEGRITY-2', career: backupIntegrityV2(state) },
    ...(version !== UNNAMED_CAREER_VERSION && { saveVersion: version }),
  };
}

/** If the file gets too large, the last pictures are left out, so those used in many places come first. */
function mostSeenFirst(images: ImageStore): ImageStore {
  const isSeenMost = ([key]: [string, unknown]) => key === 'avatar' || isSharedKey(key);
  const entries = Object.entries(images);
  return Object.fromEntries([
    ...entries.filter(isSeenMost),
    ...entries.filter((entry) => !isSeenMost(entry)),
  ]);
}

/**
 * Removes field names that a backup must not contain. They can occur because players choose names freely, and some
 * records use names as keys.
 */
function removeUnsafeNames(value: unknown): void {
  if (Array.isArray(value)) value.forEach(removeUnsafeNames);
  else if (isRecord(value)) {
    for (const name of Object.keys(value)) {
      if (isUnsafeName(name)) delete value[name];
      else removeUnsafeNames(value[name]);
    }
  }
}

function artworkNote({ omitted, compressed }: PackedArtwork): string {
  if (omitted > 0) return ' Oversized artwork was skipped; career data is complete.';
  return compressed > 0 ? ' Artwork was compressed safely for the backup.' : '';
}

async function deliver(slot: number, fileName: string, json: string, note: string): Promise<void> {
  const exit = fileExit();
  if (exit === 'android') await working(TITLE, 'Writing the file to Downloads…');
  const place = handOverFile(fileName, json);
  // Each sentence is translated on its own.
  const tell = (title: string, saved: string) => operationNotice(title, saved + note, 'success');
  if (exit === 'android') tell('Backup Exported', `Saved to ${place ? asNamed(place) : 'your device'}.`);
  else if (exit === 'ios') tell('Backup Ready', `Choose where to save slot ${slot}.`);
  else if (exit === 'unsure')
    tell('Backup Ready', 'Check that the file has arrived: downloads may not be allowed here.');
  else tell('Backup Exported', `Saved slot ${slot}.`);
}

interface CareerToExport extends UnwrappedCareer {
  images: ImageStore;
}

/**
 * The slot's career with its pictures, from the store. The running career is taken from memory if the store doesn't
 * have its latest state. Null if the slot is empty.
 */
async function careerToExport(slot: number): Promise<CareerToExport | null> {
  const isOpen = () => slot === currentSlot() && looksLikeRealSave(state);

  let images: ImageStore | null = null;
  if (isOpen() && session.isTakenOver && saveTrouble.value) return careerInMemory(slot);
  if (isOpen() && session.isReady && !session.isTakenOver) {
    await working(TITLE, 'Saving the latest career changes…');
    // Taken together with the career, because some pictures are identified by their position in a list, which can
    // change.
    const pictures = hasPictures(slot) ? takeApart().images : null;
    const isStored = !saveTrouble.value && (await isSavedSoon());
    if (!isStored && isOpen()) return careerInMemory(slot);
    images = pictures;
  }

  await working(TITLE, 'Reading the protected career data…');
  const stored = await readCareer(slot);
  if (!stored) return isOpen() ? careerInMemory(slot) : null;
  images ??= withoutPastPictures(slot, (await loadImageStore(slot, isOpen() ? state : undefined)) ?? {});
  return { ...stored, images };
}

/** Whether the running career shows all its pictures. Some may not have been read when it was opened. */
const hasPictures = (slot: number): boolean => session.hasImages && slotPictures(slot).isWhole;

const PATIENCE_MS = 20_000;

/** Waits a limited time, because a store in trouble can take long to fail. */
const isSavedSoon = (): Promise<boolean> =>
  Promise.race([flushSaveNow().catch(() => false), wait(PATIENCE_MS).then(() => false)]);

async function careerInMemory(slot: number): Promise<CareerToExport | null> {
  deliverWhatIsOwed();
  const { slim, images, text } = takeApart();
  // Copied, because the original shares records with the running career. Only the text says which pictures are missing.
  const copy: JsonRecord | null = JSON.parse((text ? wholeText(text) : safeStringify(slim)) ?? 'null');
  if (!copy) return null;
  const stored = hasPictures(slot) ? null : withoutPastPictures(slot, (await loadImageStore(slot)) ?? {});
  return { version: CURRENT_VERSION, state: copy, images: { ...stored, ...images } };
}

function takeApart(): { slim: JsonRecord; images: ImageStore; text?: string[] | null } {
  try {
    return splitStateForSave(state);
  } catch (error) {
    console.warn('[BACKUP] pictures could not be taken out', error);
    return { slim: buildSlimSave(state), images: {} };
  }
}
