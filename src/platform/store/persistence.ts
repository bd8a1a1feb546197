/** What a write answers. Only exactly true means stored; "timeout" means that it may still finish. */
export type Written = boolean | 'timeout';

/** One row for each slot that holds a stored career, by slot number. */
export type SlotSummaries = Record<string, Record<string, unknown>>;

/**
 * The only road to durable storage: values under text keys, kept by the native shell or by the browser.
 * Nothing here ever throws. A write that failed is false, a read that found nothing is null.
 */
export interface Persistence {
  isNative(): boolean;
  save(key: string, value: unknown): Promise<Written>;
  /** For a value that is already JSON text. */
  saveSerialized(key: string, json: string): Promise<Written>;
  /** Sets each field of the patch in the stored record in one transaction. A field set to null is stored as null. */
  merge(key: string, patch: Record<string, unknown>): Promise<Written>;
  load(key: string): Promise<unknown>;
  /** The store's own older copy of a value. */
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
