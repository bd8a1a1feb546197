import { safeStringify } from '../../core/slots/career-text';
import type { JsonRecord } from '../../platform/store/json';

/** The settings for the checksum of backups. Never change them, or all existing backups count as damaged. */
export const SEAL = {
  /** Only ASCII characters. */
  keyText: 'corvanta.backup/stage-door-key/7Qm2xV9tLr4K',
  seeds: [0x811c9dc5, 0x9e3779b9, 0x7f4a7c15],
  multipliers: [0x01000193, 0x85ebca6b, 0xc2b2ae35],
} as const;

export const BACKUP_FORMAT = 'CVT_OFFLINE_BACKUP';
export const BACKUP_VERSION = 6;

/** Backups of this version don't contain a version number. */
export const UNNAMED_CAREER_VERSION = 2;

/** A career as a file outside the game. Players keep such files, so the fields never change. */
export interface BackupFile {
  format: typeof BACKUP_FORMAT;
  version: typeof BACKUP_VERSION;
  exportedAt: string;
  slot: number;
  summary: { artist: unknown; week: unknown; songs: number; albums: number };
  /** The career without its pictures. */
  state: JsonRecord;
  /** By their keys in the image store. */
  images: Record<string, string>;
  artworkOmitted: number;
  artworkComplete: boolean;
  artworkCompressed: number;
  integrity: { scheme: 'CVT-INTEGRITY-2'; career: string };
  saveVersion?: number;
}

export const countOf = (list: unknown): number => (Array.isArray(list) ? list.length : 0);

export function backupFileName({ name, week }: JsonRecord): string {
  const artist = String(name || 'save').replace(/[^A-Za-z0-9]+/g, '_');
  return `CVT_backup_${artist}_wk${week || 0}.json`;
}

/** A checksum that shows whether a career was changed outside the game. The order of its fields doesn't matter. */
export const backupIntegrityV2 = (career: unknown): string => backupIntegrity(canonicalForm(career));

/** The checksum of older backups, in which the order of the fields matters. 24 hexadecimal digits. */
export function backupIntegrity(value: unknown): string {
  const text = safeStringify(value) ?? '';
  const key = Array.from(SEAL.keyText, (character) => character.charCodeAt(0));
  const [timesA, timesB, timesC] = SEAL.multipliers;
  let [a, b, c]: [number, number, number] = [...SEAL.seeds];
  for (let at = 0, keyAt = 0; at < text.length; at++) {
    const unit = text.charCodeAt(at) ^ key[keyAt]!;
    a = Math.imul(a ^ unit, timesA);
    b = (Math.imul(b ^ (unit + at), timesB) + a) | 0;
    c = (Math.imul(c ^ (unit + (a & 255)), timesC) + b) | 0;
    keyAt = keyAt + 1 === key.length ? 0 : keyAt + 1;
  }
  return [a, b, c].map((sum) => (sum >>> 0).toString(16).padStart(8, '0')).join('');
}

/** Field names that could change how JavaScript objects work. Backups must not contain them. */
export const isUnsafeName = (name: string): boolean =>
  name === '__proto__' || name === 'prototype' || name === 'constructor';

/**
 * Sorts the fields of a value, because apps for sharing files sometimes reorder them. Undefined for anything that JSON
 * leaves out, and for a record that contains itself.
 */
function canonicalForm(value: unknown, holders = new Set<object>()): unknown {
  if (typeof value === 'number') return Number.isFinite(value) ? value : null;
  if (typeof value === 'string' || typeof value === 'boolean' || value === null) return value;
  if (typeof value !== 'object' || holders.has(value)) return undefined;
  if (value instanceof Date) return Number.isNaN(value.getTime()) ? null : value.toISOString();

  holders.add(value);
  const form = Array.isArray(value)
    ? Array.from(value, (entry) => canonicalForm(entry, holders) ?? null)
    : sortedRecord(value as Record<string, unknown>, holders);
  holders.delete(value);
  return form;
}

function sortedRecord(record: Record<string, unknown>, holders: Set<object>): Record<string, unknown> {
  const sorted: Record<string, unknown> = {};
  for (const name of Object.keys(record).sort()) {
    if (isUnsafeName(name)) continue;
    const form = canonicalForm(record[name], holders);
    if (form !== undefined) sorted[name] = form;
  }
  return sorted;
}
