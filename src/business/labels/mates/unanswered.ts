import { canComeOut, isGone } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';

/** The record about which this label mate still has to decide. */
export const workBefore = (name: string): Song | Project | undefined =>
  [...state.projects, ...state.songs].find((work) => waitsFor(work, name));

function waitsFor(work: Song | Project, name: string): boolean {
  if (work.mateApprovalStatus !== 'pending' || !canComeOut(work)) return false;
  if ('songs' in work && work.mateApprovals) return work.mateApprovals[name]?.status === 'pending';
  return work.mateApprovalName === name;
}

/** Refuses a new record with a label mate who still has to decide about the last one. */
export function refuseWhileListening(name: string): void {
  const work = workBefore(name);
  if (work) throw new Refusal('Not Yet', sentence`${name} is still listening to “${work.title}”.`);
}

/** Refuses a second joint album while the first isn't finished. */
export function refuseSecondAlbum(): void {
  const album = state.projects.find(
    (each) => each.labelCollab && each.mateApprovalStatus === 'pending' && !isGone(each),
  );
  if (album)
    throw new Refusal('Not Yet', sentence`“${album.title}” is still waiting for its artists to sign off.`);
}
