import { isAhead, wasReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { Refusal } from '../../../core/refusal';
import { sentence } from '../../../i18n/sentence';
import { projectWith } from '../../catalog/find';
import { trackRangeOf } from '../../catalog/track-range';
import { ownSongsOf, projectTrackTotal } from '../../catalog/tracks';
import { isCleared } from '../clearance';

/** The unreleased album with this id. Refuses if there is none. */
export function albumToRelease(id: number | string): Project {
  const project = projectWith(id);
  if (!project) throw new Refusal('Error', 'Project not found.');
  if (wasReleased(project)) {
    throw new Refusal(
      'Already Released',
      'This project has already launched. Release rewards cannot be claimed twice.',
    );
  }
  return project;
}

/** What is missing for the release, as text, or an empty text. A cover and a lead single are optional. */
export function missingFor(project: Project): string {
  const missing = [
    !isLongEnough(project) && sentence`${trackRangeOf(project).min} tracks min`,
    !isCleared(project) && 'label approval',
  ];
  return missing.filter(Boolean).join(', ');
}

const isLongEnough = (project: Project): boolean => projectTrackTotal(project) >= trackRangeOf(project).min;

/** Whether everybody on the album has agreed, or nobody had to be asked. */
export function isSignedOff(project: Project): boolean {
  const { status } = signOffOf(project);
  return !status || status === 'approved';
}

/** The artists on the album who haven't answered yet. */
export const awaitedFor = (project: Project): readonly string[] =>
  isSignedOff(project) ? [] : signOffOf(project).waiting;

/** Refuses the release if somebody on the album hasn't agreed. */
export function refuseUnlessSignedOff(project: Project): void {
  if (isSignedOff(project)) return;
  const { status, waiting } = signOffOf(project);
  if (status === 'rejected') throw new Refusal('Release Blocked', howToClear(project));
  const names = waiting.join(', ') || 'collaborators';
  throw new Refusal('Awaiting Approval', sentence`Still waiting on: ${names}. Check your mail for updates.`);
}

/** Explains what the player can do. Tracks by artists who refused are removed, so the album may be too short. */
export function howToClear(project: Project): string {
  const missing = trackRangeOf(project).min - projectTrackTotal(project);
  return missing > 0
    ? sentence`Tracks by artists who said no have been removed. Add ${missing} more and it'll be cleared next week.`
    : 'It has enough tracks again and will be cleared next week.';
}

interface SignOff {
  status: Project['mateApprovalStatus'];
  waiting: string[];
}

/**
 * Whether the other artists have agreed, either to the whole album or to single tracks. Tracks that were refused don't
 * stop the album.
 */
function signOffOf(project: Project): SignOff {
  const { mateApprovalStatus, mateApprovalName, mateApprovals } = project;
  if (mateApprovalStatus) {
    const asked = Object.entries(mateApprovals ?? {});
    const waiting = asked.filter(([, { status }]) => status === 'pending').map(([name]) => name);
    if (!mateApprovals && mateApprovalName) waiting.push(mateApprovalName);
    return { status: mateApprovalStatus, waiting };
  }
  const open = ownSongsOf(project).filter(
    (track) => isAhead(track) && track.mateApprovalStatus === 'pending',
  );
  const names = open.map((track) => track.mateApprovalName || 'your collaborator');
  return { status: open.length > 0 ? 'pending' : undefined, waiting: [...new Set(names)] };
}
