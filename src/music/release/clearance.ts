import type { Project } from '../../core/record/project';
import type { ReleaseApproval } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';

export const approvalOf = ({
  approvalStatus,
}: Pick<ReleaseApproval, 'approvalStatus'>): NonNullable<ReleaseApproval['approvalStatus']> =>
  approvalStatus || 'none';

/** A label that has signed the player lets nothing out that it has not heard. */
export const isCleared = ({ approvalStatus }: Pick<ReleaseApproval, 'approvalStatus'>): boolean =>
  !state.label.signed || approvalStatus === 'approved';

/** The label has heard it and said no, and nothing has come of it since. */
export const isTurnedDown = (work: Pick<ReleaseApproval, 'approvalStatus'>): boolean =>
  !isCleared(work) && (work.approvalStatus === 'rejected' || work.approvalStatus === 'shelved');

/** On every road to the public, whoever asks. */
export function refuseUncleared(work: Song | Project): void {
  if (isCleared(work)) return;
  throw new Refusal(
    'Approval Required',
    `Submit the ${'songs' in work ? 'album' : 'song'} for review first.`,
  );
}
