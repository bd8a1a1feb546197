import type { JsonRecord } from '../../platform/store/json';

/** A picture that the records of a list may carry. Its keys are those of stored careers and never change. */
export interface ListPicture {
  /** Where it may stand. Of several different ones the last is kept. */
  from: readonly string[];
  /** Where screens look for it after a load. */
  to: readonly string[];
  /** Null for a picture that no screen shows again. */
  keyOf: (record: JsonRecord, career: JsonRecord) => string | null;
  /** Whether a record without it has probably lost it: then older copies are searched. */
  isExpected?: (record: JsonRecord) => boolean;
}

export const byId = (kind: string) => (record: JsonRecord) => `${kind}:${record.id}`;

/** Posts in several apps that show one picture carry the same media key. */
export const byMediaKey = (kind: string) => (record: JsonRecord) =>
  record.mediaKey ? `socialMedia:${record.mediaKey}` : `${kind}:${record.id}`;

/** The cover of a release. */
export const coverOf = (kind: string): ListPicture => ({
  from: ['coverArt', 'cover'],
  to: ['coverArt'],
  keyOf: byId(kind),
  isExpected: () => true,
});
