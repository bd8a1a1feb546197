import type { CollabEntry } from '../../core/record/song-credits';

/** The song being recorded. Every opening of the studio starts anew. */
export const studioState: { collabs: CollabEntry[]; cover: string | null } = { collabs: [], cover: null };
