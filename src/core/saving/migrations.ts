import type { JsonRecord } from '../../platform/store/json';
import { CURRENT_VERSION } from './envelope';

type Migration = (career: JsonRecord) => JsonRecord;

/**
 * What changed in the shape of a career, by the version it starts from. A new field needs no step: careers
 * without it receive its default.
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
