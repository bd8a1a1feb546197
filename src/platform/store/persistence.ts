/** What a write answers. Only exactly true means stored; "timeout" means that it may still finish. */
export type Written = boolean | 'timeout';

/** Why a store takes nothing: the device is full, or nothing is ever kept here. */
export type StoreTrouble = 'full' | 'closed';

/** One row for each slot that holds a stored career, by slot number. */
export type SlotSummaries = Record<string, Record<string, unknown>>;

/**
 * The only road to durable storage: values under text keys, kept by the native shell or by the browser.
 * Nothing here ever throws. A write that failed is false.
 */
export interface Persistence {
  isNative(): boolean;
  /** Why it took nothing when it was last asked. Null while it does, and where nobody knows. */
  trouble(): StoreTrouble | null;
  save(key: string, value: unknown): Promise<Written>;
  /** For a value that is already JSON text. */
  saveSerialized(key: string, json: string): Promise<Written>;
  /** Sets each field of the patch in the stored record in one transaction. A field set to null is stored as null. */
  merge(key: string, patch: Record<string, unknown>): Promise<Written>;
  /** Null when nothing is stored there, undefined when it could not be read: then something may be there. */
  load(key: string): Promise<unknown>;
  /** Whether null from `load` is certain. The iOS shell also answers so when it could not read. */
  knowsWhatIsMissing(): boolean;
  /** The store's own older copy of a value, or null. */
  loadRecovery(key: string): Promise<unknown>;
  listSlots(): Promise<SlotSummaries | null>;
  remove(key: string): Promise<boolean>;
  /** What the shell knows about its own stability. Only the iOS shell keeps such a report. */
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
