import type { Project } from '../../core/record/project';
import type { ReleaseApproval } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';

/** A label that has signed the player lets nothing out that it has not heard. */
export const isCleared = ({ approvalStatus }: Pick<ReleaseApproval, 'approvalStatus'>): boolean =>
  !state.label.signed || approvalStatus === 'approved';

/** On every road to the public, whoever asks. */
export function refuseUncleared(work: Song | Project): void {
  if (isCleared(work)) return;
  throw new Refusal(
    'Approval Required',
    `Submit the ${'songs' in work ? 'album' : 'song'} for review first.`,
  );
}
