import type { JsonRecord } from '../../platform/store/json';

export const BACKUP_FORMAT = 'CVT_OFFLINE_BACKUP';
export const BACKUP_VERSION = 6;

/** Backups of careers in this version do not name it; those of any other do. */
export const UNNAMED_CAREER_VERSION = 2;

/** One career as a file that the player keeps outside the game. Its fields are those of files already kept. */
export interface BackupFile {
  format: typeof BACKUP_FORMAT;
  version: typeof BACKUP_VERSION;
  exportedAt: string;
  slot: number;
  summary: { artist: unknown; week: unknown; songs: number; albums: number };
  /** The career without its pictures. */
  state: JsonRecord;
  /** By the keys of the image store. */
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
