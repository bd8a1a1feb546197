import type { Json, Packed } from './json';

/** The result of a write. Only `true` means stored; "timeout" means that it may still finish. */
export type Written = boolean | 'timeout';

/**
 * Why nothing can be stored: the device is full or doesn't answer, this browser never stores anything, or only a newer
 * version of the game can read what is there.
 */
export type StoreTrouble = 'full' | 'slow' | 'closed' | 'newer';

/** The launcher's data of each stored career, by slot number. */
export type SlotSummaries = Record<string, Record<string, unknown>>;

/**
 * The only way to store anything for good: JSON values by key, kept by the native shell or the browser. No method
 * throws; a failed write returns false.
 */
export interface Persistence {
  isNative(): boolean;
  /**
   * Why something that should be stored isn't. Null if everything is, or the reason is unknown. With a key: whether the
   * latest write of this record found no room.
   */
  trouble(key?: string): StoreTrouble | null;
  /** How many bytes still fit. Null if the device doesn't say. */
  room(): Promise<number | null>;
  save(key: string, value: unknown): Promise<Written>;
  /** Like `save`, for a value that is already JSON text. */
  saveSerialized(key: string, json: Json | Packed): Promise<Written>;
  /** Makes a text as small as this store can keep it. If that takes a moment, the answer is a promise. */
  pack(json: Json): Json | Packed | Promise<Json | Packed>;
  /** Sets each field of the patch in the stored record in one transaction. A field set to null is stored as null. */
  merge(key: string, patch: Record<string, unknown>): Promise<Written>;
  /** Null if nothing is stored, undefined if it couldn't be read. */
  load(key: string): Promise<unknown>;
  /** Whether a null from `load` is certain. The iOS shell also returns null when it fails to read. */
  knowsWhatIsMissing(): boolean;
  /** The older copy of a value that the store keeps, or null. */
  loadRecovery(key: string): Promise<unknown>;
  listSlots(): Promise<SlotSummaries | null>;
  remove(key: string): Promise<boolean>;
  /** The shell's record of its own crashes. Only the iOS shell has one. */
  diagnosticReport(): Promise<Report>;
  exportDiagnostics(): Promise<Report>;
  clearDiagnostics(): Promise<Report>;
}

export type Report = Record<string, unknown> | null;

export function withoutDiagnostics(platform: 'android' | 'web') {
  return {
    diagnosticReport: async (): Promise<Report> => ({ unavailable: true, platform }),
    exportDiagnostics: async (): Promise<Report> => ({ ok: false, unavailable: true }),
    clearDiagnostics: async (): Promise<Report> => ({ ok: false, unavailable: true }),
  };
}
