import { refuseOnBreak } from '../../../common/career-guard';
import { open, showToast, updateUI } from '../../../core/page';
import { canComeOut, isScheduled } from '../../../core/record/is-it-out';
import type { Project, ReleasePlan } from '../../../core/record/project';
import { answerThrown, Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { log, type WeeklyEventLog } from '../../../sim/week/week';
import { albumCoverOf } from '../../catalog/album-facts';
import { projectWith } from '../../catalog/find';
import { mogulRepairProjectTracks } from '../../catalog/track-order';
import { trackRangeOf } from '../../catalog/track-range';
import { projectTrackTotal } from '../../catalog/tracks';
import { refuseUncleared } from '../clearance';
import { holdBack } from '../held';
import { FURTHEST_WEEK } from '../plan-single';
import { dateInWeeks } from '../release-date';
import { ensurePresaveListing, isPaidFor, switchCampaign, weeksAhead } from './pre-saves';
import { albumToRelease, missingFor } from './readiness';
import { confirmReleaseProject } from './release-album';

/** The album with this id, if its release can be prepared. Refuses one that is too short. */
export function albumToSetUp(id: number): Project {
  const project = albumToRelease(id);
  mogulRepairProjectTracks(project);
  const { min } = trackRangeOf(project);
  if (projectTrackTotal(project) < min)
    throw new Refusal('Not Ready', sentence`Add at least ${min} tracks first.`);
  return project;
}

export function openAlbumReleaseSetup(id: number): void {
  const project = albumToSetUp(id);
  // A campaign needs a date.
  if (!weeksAhead(project)) switchCampaign(project, false);
  open('album-release-setup', { id: project.id });
}

/** Releases an album now, without any announcement. If it refuses, nothing has changed. */
export function dropBySurprise(id: number): void {
  refuseOnBreak('release');
  const project = albumToRelease(id);
  refuseUncleared(project);
  confirmReleaseProject(id);
  project.releaseSettings = { scheduleType: 'now', weeksOut: 0 };
  switchCampaign(project, false);
  showToast(
    'Surprise Drop Live!',
    sentence`"${project.title}" is now available on all platforms.`,
    'success',
  );
  updateUI();
}

/** The number of weeks in a typed text, within the allowed range. */
export function weeksFrom(typed: string): number {
  const weeks = Number.parseInt(typed, 10) || 4;
  return Math.min(FURTHEST_WEEK, Math.max(1, weeks));
}

/** The number of weeks to suggest: those chosen last, or those to the date. */
export const proposedWeeks = (project: Project): number =>
  weeksFrom(String(project.releaseSettings.weeksOut || weeksAhead(project)));

/** Sets the week in which the album is released automatically. */
export function scheduleAlbum(id: number, weeks: number): void {
  refuseOnBreak('release');
  const project = albumToRelease(id);
  refuseUncleared(project);
  project.releaseSettings = { scheduleType: 'schedule', weeksOut: weeks };
  project.status = 'scheduled';
  project.timerTotalWeeks = weeks;
  comeOutIn(project, weeks);
  if (isPaidFor(project)) ensurePresaveListing(project);
  const { title, releaseDate } = project;
  const message = sentence`"${title}" will automatically release on ${releaseDate ?? ''}.`;
  showToast('Album Scheduled', message, 'success');
  updateUI();
}

function comeOutIn(project: Project, weeks: number): void {
  project.scheduledReleaseWeek = project.releasedWeek = state.week + weeks;
  project.releaseDate = dateInWeeks(weeks);
}

const NO_PLAN: ReleasePlan = { scheduleType: 'none', weeksOut: 0 };

export function cancelAlbumTimer(id: number): void {
  const project = projectWith(id);
  if (!project || !canComeOut(project)) return;
  if (!isScheduled(project) && !project.scheduledReleaseWeek) return;
  callOffAlbum(project);
  showToast('Release Cancelled', 'The album is back in your vault and will not auto-release.', 'info');
  open('showProjectDetails', { id: project.id });
  updateUI();
}

/** Cancels the release date. The pre-saves and the price of the campaign are lost. */
export function callOffAlbum(project: Project): void {
  switchCampaign(project, false);
  Object.assign(project, {
    presaveCount: 0,
    presaveStartWeek: null,
    status: 'unreleased',
    scheduledReleaseWeek: null,
    releasedWeek: null,
    releaseDate: null,
    timerTotalWeeks: null,
    releaseSettings: { ...NO_PLAN },
    releaseStrategy: { ...NO_PLAN },
  });
}

/**
 * Releases the albums whose date has come. Runs every week after the date has moved on, and also catches up on weeks in
 * jail. An album that isn't ready is tried again every week.
 */
export function releaseScheduledProjects(weeklyEventsLog: WeeklyEventLog): void {
  const isDue = (project: Project) => {
    const week = Number(project.scheduledReleaseWeek);
    return canComeOut(project) && week > 0 && week <= state.week;
  };
  for (const project of state.projects.filter(isDue)) {
    project.coverArt = albumCoverOf(project);
    if (isHeldBack(project) || !comesOut(project)) {
      comeOutIn(project, 1);
      holdBack(project);
    } else log({ weeklyEventsLog }, 'plain', ...sentence`Released "${{ bold: project.title }}"`);
  }
}

/** The player is only told the first time, until the album has been complete again. */
function isHeldBack(project: Project): boolean {
  const missing = missingFor(project);
  if (missing && !project._timerWarned) {
    showToast('Release Held', `"${project.title}" needs: ${missing}.`, 'error');
  }
  project._timerWarned = missing !== '';
  return project._timerWarned;
}

function comesOut(project: Project): boolean {
  try {
    confirmReleaseProject(project.id);
  } catch (thrown) {
    if (!answerThrown(thrown)) throw thrown;
    return false;
  }
  showToast('Album Dropped! 🎉', sentence`"${project.title}" just auto-released!`, 'success');
  return true;
}
