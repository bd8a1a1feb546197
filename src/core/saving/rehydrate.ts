import { isRecord, type JsonRecord } from '../../platform/store/json';
import { blankCareer, type Career } from '../record/career';
import { recordLists } from '../record/career-lists';
import { CURRENT_VERSION } from '../slots/envelope';
import { completeRecords } from './complete-records';
import { dropCopiedSongs, makeIdsUnique, relinkSongs, repair } from './repair';

/** Turns a stored record into a career that the game can play. The record itself is changed. */
export function rehydrate(version: number, raw: unknown): Career {
  const issues: string[] = [];
  const career = fillDefaults(storedDefaults(), migrate(version, isRecord(raw) ? raw : {}));
  repair(career, issues);
  career.songs = dropCopiedSongs(career.songs as JsonRecord[], issues);
  for (const { name, rules, read } of recordLists) {
    if (rules.ownIds) makeIdsUnique(read(career), name, issues);
  }
  relinkSongs(career, issues);
  completeRecords(career);
  if (issues.length > 0) console.info('[SaveSystem] repaired on load:', issues);
  return career as unknown as Career;
}

/** The defaults as they look when stored. For example, the date is text. */
const storedDefaults = (): JsonRecord => JSON.parse(JSON.stringify(blankCareer()));

/**
 * Adds missing fields at every depth. Loaded values stay, even 0, false, empty text or null; only a list or record is
 * replaced if the loaded value is something else. The defaults are used without copying, so pass fresh ones.
 */
function fillDefaults(defaults: JsonRecord, loaded: unknown): JsonRecord {
  if (!isRecord(loaded)) return defaults;
  for (const [field, fallback] of Object.entries(defaults)) {
    const value = Object.hasOwn(loaded, field) ? loaded[field] : undefined;
    if (value === undefined) loaded[field] = fallback;
    else if (Array.isArray(fallback)) loaded[field] = Array.isArray(value) ? value : fallback;
    else if (isRecord(fallback)) loaded[field] = fillDefaults(fallback, value);
  }
  return loaded;
}

type Migration = (career: JsonRecord) => JsonRecord;

/**
 * Changes to stored careers, by the version they start from. New fields don't need an entry: they get their default.
 */
const migrations: Record<number, Migration> = {
  1: (career) => career,
};

export function migrate(storedVersion: number, career: JsonRecord): JsonRecord {
  let migrated = career;
  for (let version = Math.max(1, Math.trunc(storedVersion) || 1); version < CURRENT_VERSION; version++) {
    try {
      migrated = migrations[version]?.(migrated) ?? migrated;
    } catch (error) {
      console.error(`[SaveSystem] migration ${version} failed`, error);
    }
  }
  return migrated;
}
