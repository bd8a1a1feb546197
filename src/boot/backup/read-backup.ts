import { type ImageStore, isAlias } from '../../core/images/picture';
import { pathKey } from '../../core/images/picture-places';
import { LARGEST_FIGURE, readNumber } from '../../core/numbers';
import { Refusal } from '../../core/refusal';
import { NEW_CAREER } from '../../core/saving/slot-registry';
import { CURRENT_VERSION, looksLikeRealSave } from '../../core/slots/envelope';
import { fromJson, isRecord, type JsonRecord } from '../../platform/store/json';
import {
  BACKUP_FORMAT,
  backupIntegrity,
  backupIntegrityV2,
  isUnsafeName,
  UNNAMED_CAREER_VERSION,
} from './backup-file';

/** The contents of a backup that has passed all checks. */
export interface CheckedBackup {
  career: JsonRecord;
  /** The version of the stored career. */
  careerVersion: number;
  /** Unchanged from the file. */
  images: JsonRecord;
  /** In milliseconds since 1970. 0 if the file doesn't say. */
  exportedAt: number;
  /** How many pictures were left out of the backup. */
  missingArtwork: number;
  origin: Origin;
}

/** `reordered`: an older backup with a checksum, whose fields were reordered by another app. */
type Origin = 'sealed' | 'reordered' | 'legacy';

const noBackup = () => new Refusal('Import Failed', 'That file is not a valid backup.');
const unreadable = () => new Refusal('Import Failed', 'The selected file could not be read.');
const changed = () =>
  new Refusal('Backup Rejected', 'This protected backup was changed or damaged after export.');
const impossible = () =>
  new Refusal('Backup Rejected', 'This older backup contains unsafe or impossible career data.');
const noCareer = () => new Refusal('Import Failed', 'That backup is missing game data.');
const fromTheFuture = () => new Refusal('Import Failed', 'It comes from a newer game. Update yours first.');

/**
 * Larger files are refused without reading them, because they are probably videos. Backups by the game are recognised
 * by their first characters.
 */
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

/** Checks a file. Refuses anything that isn't a career of this game, or was changed after the export. */
export function checkBackup(text: string): CheckedBackup {
  const document = fromJson(text);
  if (document === undefined) throw noBackup();
  const { career, careerVersion } = careerInFile(document);
  const backup = isRecord(document) && document.format === BACKUP_FORMAT ? document : null;
  const origin = backup ? originOf(backup) : 'legacy';

  if (!validateLegacyBackup(career, { isSealed: origin === 'sealed' })) throw impossible();
  // The first of these names marks a free slot, which would be given to the next new artist. A picture as a name would be
  // stored apart from the career, which then has none.
  if (!looksLikeRealSave(career) || career.name === NEW_CAREER || /^data:/i.test(String(career.name)))
    throw noCareer();
  if (careerVersion > CURRENT_VERSION) throw fromTheFuture();
  return {
    career,
    careerVersion,
    images: isRecord(backup?.images) ? backup.images : {},
    exportedAt: Date.parse(String(backup?.exportedAt)) || 0,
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

/** Before there were backups, players copied stored careers. Some copies have an envelope, some don't. */
function careerInFile(document: unknown): { career: unknown; careerVersion: number } {
  if (!isRecord(document)) return { career: document, careerVersion: 1 };
  const { format, state, saveVersion } = document;
  const version = typeof saveVersion === 'number' ? saveVersion : null;
  if (format === BACKUP_FORMAT) return { career: state, careerVersion: version ?? UNNAMED_CAREER_VERSION };
  const isEnvelope = isRecord(state) && ('saveVersion' in document || 'savedAt' in document);
  return isEnvelope ? { career: state, careerVersion: version ?? 1 } : { career: document, careerVersion: 1 };
}

const LONGEST_NAME = 120;
/** The list of careers draws their names at each start, and a text of millions of letters would hold it up. */
const LONGEST_ON_CARD = 10_000;
const LAST_WEEK = 5_000_000;
const LONGEST_LIST = 100_000;
const MOST_VALUES = 500_000;
const DEEPEST = 80;

const LISTS = ['songs', 'projects', 'merch', 'videos', 'posts', 'emails', 'news', 'transactions'];
const FIGURES = ['cash', 'fans', 'energy', 'buzz', 'hype', 'listeners'];

/**
 * Whether the career could be the result of playing. Files with a valid checksum were written by the game, so for these
 * only dangerous field names are checked, and what could keep the game from starting: the checksum can be forged.
 */
function validateLegacyBackup(career: unknown, { isSealed = false } = {}): career is JsonRecord {
  const most = (limit: number) => (isSealed ? Number.POSITIVE_INFINITY : limit);
  if (!isRecord(career)) return false;

  const name = typeof career.name === 'object' ? '' : String(career.name ?? '').trim();
  const week = readNumber(career.week) ?? 0;
  return (
    name !== '' &&
    name.length <= (isSealed ? LONGEST_ON_CARD : LONGEST_NAME) &&
    (typeof career.genre !== 'string' || career.genre.length <= LONGEST_NAME) &&
    Number.isInteger(week) &&
    week >= 1 &&
    week <= LAST_WEEK &&
    (isAbsent(career.date) || isDate(career.date)) &&
    LISTS.every((field) => isAbsent(career[field]) || isList(career[field], most(LONGEST_LIST))) &&
    FIGURES.every(
      (field) =>
        isAbsent(career[field]) ||
        isFigure(career[field], isSealed ? LARGEST_FIGURE : Number.MAX_SAFE_INTEGER),
    ) &&
    isWithinBounds(career, most(MOST_VALUES))
  );
}

const isAbsent = (value: unknown): boolean => value === undefined || value === null;
const isList = (value: unknown, longest: number): boolean => Array.isArray(value) && value.length <= longest;
const isDate = (value: unknown): boolean =>
  (typeof value === 'string' || typeof value === 'number') && !Number.isNaN(new Date(value).getTime());

function isFigure(value: unknown, largest: number): boolean {
  const figure = readNumber(value);
  return figure !== null && Math.abs(figure) <= largest;
}

function isWithinBounds(career: JsonRecord, mostValues: number): boolean {
  let values = 0;
  const isSound = (value: unknown, depth: number): boolean => {
    values += 1;
    if (values > mostValues || depth > DEEPEST) return false;
    if (Array.isArray(value)) return value.every((entry) => isSound(entry, depth + 1));
    if (typeof value === 'number') return isFigure(value, LARGEST_FIGURE);
    if (!isRecord(value)) return !isHiddenDrawing(value);
    return Object.keys(value).every((name) => !isUnsafeName(name) && isSound(value[name], depth + 1));
  };
  return isSound(career, 0);
}

/** Saving only finds pictures that begin with "data:", but browsers also show them after a space. */
const isHiddenDrawing = (value: unknown): boolean =>
  typeof value === 'string' &&
  value.length > 256 &&
  !value.startsWith('data:') &&
  /^data:image\/svg/i.test(value.replace(/[\0- ]+/g, ''));

/** No drawings: a few letters of them can unfold to billions of shapes. */
const PICTURE = /^data:(image\/[\w.-]+[;,]|video\/)/i;
/** Letters that the player has brought for the artist's name. Nothing but their bytes is ever used. */
const FONT = /^data:(font\/|application\/([\w.-]*(font|opentype)|octet-stream))/i;
const IN_FONTS = pathKey(['tunixCustomFonts']).slice(0, -1);

/**
 * The pictures of a file have no checksum, and screens use them as addresses. So only pictures, clips and references to
 * them are accepted.
 */
export function safePictures(images: Record<string, unknown>): { images: ImageStore; isComplete: boolean } {
  const entries = Object.entries(images);
  const isFont = (key: string, value: unknown) => key.startsWith(IN_FONTS) && FONT.test(String(value));
  const safe = entries.filter(
    ([key, value]) => !isUnsafeName(key) && (isPicture(value) || isFont(key, value)),
  );
  return { images: Object.fromEntries(safe) as ImageStore, isComplete: safe.length === entries.length };
}

const isPicture = (value: unknown): boolean =>
  typeof value === 'string' && (PICTURE.test(value) || isAlias(value));
