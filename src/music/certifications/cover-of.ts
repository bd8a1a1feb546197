import { sameId } from '../../core/ids';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

/** An album without a picture of its own wears that of its first song. */
export function coverOf(work: Song | Project, type: 'song' | 'project'): string | null {
  if (work.coverArt || type === 'song') return work.coverArt;
  return state.songs.find(({ project, coverArt }) => coverArt && sameId(project, work.id))?.coverArt ?? null;
}
