import type { Project } from '../../core/record/project';
import type { ReleaseApproval } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';

export const approvalOf = ({
  approvalStatus,
}: Pick<ReleaseApproval, 'approvalStatus'>): NonNullable<ReleaseApproval['approvalStatus']> =>
  approvalStatus || 'none';

/** Whether the player's label allows the release. It wants to hear everything first. */
export const isCleared = ({ approvalStatus }: Pick<ReleaseApproval, 'approvalStatus'>): boolean =>
  !state.label.signed || approvalStatus === 'approved';

/** Refuses a release that the label doesn't allow. Call this in every kind of release. */
export function refuseUncleared(work: Song | Project): void {
  if (isCleared(work)) return;
  throw new Refusal(
    'Approval Required',
    `Submit the ${'songs' in work ? 'album' : 'song'} for review first.`,
  );
}
