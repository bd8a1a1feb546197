import type { CollabEntry } from '../../core/record/song';

/** The song being recorded. Every opening of the studio starts anew. */
export const studioState: { collabs: CollabEntry[]; cover: string | null } = { collabs: [], cover: null };
