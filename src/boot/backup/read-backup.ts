import { readNumber } from '../../core/figures';
import { Refusal } from '../../core/refusal';
import { CURRENT_VERSION, looksLikeRealSave } from '../../core/saving/envelope';
import { NEW_CAREER } from '../../core/saving/slot-registry';
import { fromJson, isRecord, type JsonRecord } from '../../platform/store/json';
import { BACKUP_FORMAT, UNNAMED_CAREER_VERSION } from './backup-file';
import { backupIntegrity, backupIntegrityV2 } from './seal';
import { validateLegacyBackup } from './validate-career';

/** A career from a file that passed every check. */
export interface CheckedBackup {
  career: JsonRecord;
  /** The version that the career was stored in. */
  careerVersion: number;
  /** As they stand in the file. */
  images: JsonRecord;
  /** How many pictures the export had left out. */
  missingArtwork: number;
  origin: Origin;
}

/** Reordered: an older sealed file whose fields were moved by something it was sent through. */
type Origin = 'sealed' | 'reordered' | 'legacy';

const noBackup = () => new Refusal('Import Failed', 'That file is not a valid backup.');
const unreadable = () => new Refusal('Import Failed', 'The selected file could not be read.');
const changed = () =>
  new Refusal('Backup Rejected', 'This protected backup was changed or damaged after export.');
const impossible = () =>
  new Refusal('Backup Rejected', 'This older backup contains unsafe or impossible career data.');
const noCareer = () => new Refusal('Import Failed', 'That backup is missing game data.');
const fromTheFuture = () =>
  new Refusal('Import Failed', 'This backup was made by a newer version of the game. Update the game first.');

/** More than this would only be read to find out that it is a film. The game's own backups say at once what they are. */
const LARGEST_FOREIGN_FILE = 100 * 1024 * 1024;

export async function readBackupText(file: Blob, largest = LARGEST_FOREIGN_FILE): Promise<string> {
  try {
    const opening = await file.slice(0, 200).text();
    if (file.size > largest && !opening.includes(BACKUP_FORMAT)) throw noBackup();
    return await file.text();
  } catch (error) {
    throw error instanceof Refusal ? error : unreadable();
  }
}

/** Refuses whatever is no career of this game, or was changed since it was exported. */
export function checkBackup(text: string): CheckedBackup {
  const document = fromJson(text);
  if (document === undefined) throw noBackup();
  const { career, careerVersion } = careerIn(document);
  const backup = isRecord(document) && document.format === BACKUP_FORMAT ? document : null;
  const origin = backup ? originOf(backup) : 'legacy';

  if (!validateLegacyBackup(career, { isSealed: origin === 'sealed' })) throw impossible();
  // A slot whose career has the name of a free one would be given to the next new artist.
  if (!looksLikeRealSave(career) || career.name === NEW_CAREER) throw noCareer();
  if (careerVersion > CURRENT_VERSION) throw fromTheFuture();
  return {
    career,
    careerVersion,
    images: isRecord(backup?.images) ? backup.images : {},
    missingArtwork: Math.max(0, Math.trunc(readNumber(backup?.artworkOmitted) ?? 0)),
    origin,
  };
}

function originOf({ version, integrity, state }: JsonRecord): Origin {
  const format = readNumber(version) ?? 0;
  const seal = isRecord(integrity) ? integrity.career : undefined;
  if (format >= 6) {
    if (!seal || seal !== backupIntegrityV2(state)) throw changed();
    return 'sealed';
  }
  if (format !== 5 || !seal) return 'legacy';
  return seal === backupIntegrity(state) ? 'sealed' : 'reordered';
}

/** Before there were backups, players kept copies of stored careers, with and without their envelope. */
function careerIn(document: unknown): { career: unknown; careerVersion: number } {
  if (!isRecord(document)) return { career: document, careerVersion: 1 };
  const { format, state, saveVersion } = document;
  const version = typeof saveVersion === 'number' ? saveVersion : null;
  if (format === BACKUP_FORMAT) return { career: state, careerVersion: version ?? UNNAMED_CAREER_VERSION };
  const isEnvelope = isRecord(state) && ('saveVersion' in document || 'savedAt' in document);
  return isEnvelope ? { career: state, careerVersion: version ?? 1 } : { career: document, careerVersion: 1 };
}
