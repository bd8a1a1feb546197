import type { ReleaseFields } from '../../core/record/release';

/** Whether the streams of the first week were recorded then, rather than estimated later. */
export function isExactDebutRecord(item: ReleaseFields | null | undefined): boolean {
  return (item?.officialDebutStreams ?? null) !== null;
}
