import type { JsonRecord } from '../../platform/store/json';

/** A picture that the records of a list may carry. Stored careers use its keys, so they never change. */
export interface ListPicture {
  /** The fields in which it may stand. If they hold different pictures, the last one counts. */
  from: readonly string[];
  /** The fields to fill when a career is loaded. */
  to: readonly string[];
  /** The key in the image store. Null means that the picture is not stored. */
  keyOf: (record: JsonRecord, career: JsonRecord) => string | null;
  /** True if such a record normally has this picture. If it is missing, older copies are searched for it. */
  isExpected?: (record: JsonRecord) => boolean;
}

export const byId = (kind: string) => (record: JsonRecord) => `${kind}:${record.id}`;

/** The posts of several apps that show one picture have the same media key, so it is stored once. */
export const byMediaKey = (kind: string) => (record: JsonRecord) =>
  record.mediaKey ? `socialMedia:${record.mediaKey}` : `${kind}:${record.id}`;

/** The cover of a release. */
export const coverOf = (kind: string): ListPicture => ({
  from: ['coverArt', 'cover'],
  to: ['coverArt'],
  keyOf: byId(kind),
  isExpected: () => true,
});
