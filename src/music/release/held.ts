import { open } from '../../core/page';
import { canComeOut } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { EventLine, WeeklyEventLog } from '../../sim/week/week';
import { canComeOutHere } from '../catalog/live-album';
import { trackRangeOf } from '../catalog/track-range';
import { projectTrackTotal } from '../catalog/tracks';
import { isSignedOff } from './album/readiness';
import { approvalOf, isCleared } from './clearance';
import { dateInWeeks } from './release-date';

type Work = Song | Project;

/** The reason why something can't come out on its date: "Harbor hasn't heard it". Empty if it can. */
export function whatHolds(work: Work): string {
  if ('songs' in work) return tracksMissing(work) || labelsWord(work) || wordOfOthers(work);
  const mate = work.mateApprovalName || 'your collaborator';
  return work.mateApprovalStatus === 'pending' ? sentence`it's still waiting for ${mate}` : '';
}

function labelsWord(work: Project): string {
  const { name } = state.label;
  const answer = approvalOf(work);
  if (isCleared(work) || answer === 'approved') return '';
  if (answer === 'none') return sentence`${name} hasn't heard it`;
  return answer === 'pending' ? sentence`${name} is still listening` : sentence`${name} has turned it down`;
}

function tracksMissing(album: Project): string {
  const missing = trackRangeOf(album).min - projectTrackTotal(album);
  if (missing <= 0) return '';
  return missing === 1 ? 'it needs 1 more track' : sentence`it needs ${missing} more tracks`;
}

function wordOfOthers(album: Project): string {
  if (!isSignedOff(album)) return 'not everyone on it has agreed';
  return canComeOutHere(album) ? '' : 'live albums need an active tour or a concert';
}

/** Records that the music should have come out this week. */
export function holdBack(work: Work): void {
  if (work.heldSince === undefined || work.heldWeek !== state.week - 1) work.heldSince = state.week;
  work.heldWeek = state.week;
}

/**
 * Tells the player which releases are held back, once: they may wait for years. Runs after the label's decisions.
 * Anything approved now comes out next week.
 */
export function tellOfHeldReleases(events: WeeklyEventLog): void {
  for (const work of [...state.songs, ...state.projects]) {
    if (work.heldSince !== state.week || !canComeOut(work)) continue;
    const why = whatHolds(work);
    if (why) events.push(newsOf(work, sentence`“${{ bold: work.title }}” couldn't be released: ${why}.`));
  }
}

/** Tells the player that a release has lost its date, and why. */
export const tellOfReturn = (events: WeeklyEventLog, work: Work, who: string): void => {
  events.push(newsOf(work, sentence`“${{ bold: work.title }}” is back in your vault: ${who} said no.`));
};

const newsOf = (work: Work, parts: EventLine['parts']): EventLine => ({
  kind: 'caution',
  parts,
  leadsTo: () => open('songs' in work ? 'showProjectDetails' : 'showSongDetails', { id: work.id }),
});

/** Nothing comes out while the artist is in prison. What was due then is released in their first week outside. */
export function postponeReleases(): void {
  const next = state.week + 1;
  for (const work of [...state.songs, ...state.projects]) {
    const planned = Number(work.scheduledReleaseWeek);
    if (!canComeOut(work) || !(planned > 0) || planned > state.week) continue;
    Object.assign(work, { scheduledReleaseWeek: next, releasedWeek: next, releaseDate: dateInWeeks(1) });
  }
}
