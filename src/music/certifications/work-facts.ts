import { albumCredit, songCredit } from '../../common/credits';
import { sameId } from '../../core/ids';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

/** The title, cover and artist on a plaque. */

type WorkType = 'song' | 'project';

/** An album without a cover uses that of its first song. */
export function coverOf(work: Song | Project, type: WorkType): string | null {
  if (work.coverArt || type === 'song') return work.coverArt;
  return state.songs.find(({ project, coverArt }) => coverArt && sameId(project, work.id))?.coverArt ?? null;
}

export const formatOf = (work: Song | Project, type: WorkType): string =>
  type === 'song' ? 'Single' : work.type || 'Album';

/** The artist of the music. If the player is a guest, this is somebody else. */
export const creditOf = (work: Song | Project, type: WorkType): string =>
  (type === 'song' ? songCredit(work as Song) : albumCredit(work as Project)) || 'Artist';
