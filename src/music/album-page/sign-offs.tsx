/*
 * Shows which artists have to approve an album and what each has answered. The album's overall
 * status decides whether the section appears and which title it has, while the lines come from the
 * individual answers. A rejection adds advice on how to clear the album.
 */
import { untilWeek } from '../../common/distance';
import type { MateAnswer, Project } from '../../core/record/project';
import { state } from '../../core/state';
import { Section } from '../../ui/section';
import { SongRow } from '../../ui/song-row';
import { faceOf } from '../../world/artists/account-picture';
import { howToClear } from '../release/album/readiness';
import type { SectionProps } from './section-props';

/** Lists everybody who must approve the album. Nothing if nobody has to. */
export function SignOffs({ album }: SectionProps) {
  const { mateApprovalStatus } = album;
  if (!mateApprovalStatus) return null;
  return (
    <Section label="Featured artists" title={TITLES[mateApprovalStatus]}>
      <div class="card py-1.5">
        {answersTo(album).map(([name, answer]) => (
          <SongRow
            key={name}
            title={name}
            cover={faceOf(state.label.mates.find((mate) => mate.name === name) ?? { name })}
            isArtist
            line={inWords(answer)}
          />
        ))}
      </div>
      {mateApprovalStatus === 'rejected' && <p class="small mt-2">{howToClear(album)}</p>}
    </Section>
  );
}

/**
 * The keys are the possible values of mateApprovalStatus, so a new status needs a title here too.
 */
const TITLES = {
  pending: 'Waiting for their OK',
  approved: 'Everyone has signed off',
  rejected: 'Too few cleared tracks',
};

/**
 * Separate answers by name win if they are stored. Otherwise one partner is given the album's
 * overall status and week, and without a partner's name the list is empty.
 */
function answersTo(album: Project): [name: string, answer: MateAnswer][] {
  const { mateApprovals, mateApprovalName, collabArtist, mateApprovalStatus: status = 'pending' } = album;
  if (mateApprovals) return Object.entries(mateApprovals);
  const partner = mateApprovalName || collabArtist?.name;
  return partner ? [[partner, { status, approvalWeek: album._mateApprovalWeek }]] : [];
}

function inWords({ status, approvalWeek = 0 }: MateAnswer): string {
  if (status === 'approved') return 'Signed off';
  if (status === 'rejected') return 'Said no';
  // The wait is shown as ending next week at the earliest. In week 20, a stored week of 18 or none
  // at all gives 21, while 24 stays 24.
  return `Answers ${untilWeek(Math.max(approvalWeek, state.week + 1))}`;
}
