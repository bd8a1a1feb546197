/*
 * Answers how a song or an album is shown: its cover, its format and the artist's name, with a
 * fallback for what is missing.
 */
import { sameId } from '../../core/ids';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

type WorkType = 'song' | 'project';

/** An album without a cover uses that of its first song. */
export function coverOf(work: Song | Project, type: WorkType): string | null {
  // A song stops here even without a cover, so the result can be null.
  if (work.coverArt || type === 'song') return work.coverArt;
  return state.songs.find(({ project, coverArt }) => coverArt && sameId(project, work.id))?.coverArt ?? null;
}

export const formatOf = (work: Song | Project, type: WorkType): string =>
  type === 'song' ? 'Single' : work.type || 'Album';

export const artistName = (): string => state.name || 'Artist';
