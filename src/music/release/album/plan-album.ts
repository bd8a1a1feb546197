import { refuseOnBreak } from '../../../common/career-guard';
import { open, showToast, updateUI } from '../../../core/page';
import { canComeOut, isScheduled } from '../../../core/record/is-it-out';
import type { Project, ReleasePlan } from '../../../core/record/project';
import { answerThrown } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { log, type WeeklyEventLog } from '../../../sim/week/week';
import { projectWith } from '../../catalog/find';
import { isTurnedDown, refuseUncleared } from '../clearance';
import { tellOfReturn } from '../held';
import { FURTHEST_WEEK } from '../plan-single';
import { dateInWeeks } from '../release-date';
import { ensurePresaveListing, hasCampaign, switchCampaign, weeksAhead } from './pre-saves';
import { albumAhead, missingFor } from './readiness';
import { confirmReleaseProject } from './release-album';

/** Out now, without a word before. A refusal leaves the album and its plan as they are. */
export function dropBySurprise(id: number): void {
  refuseOnBreak('release');
  const project = albumAhead(id);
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

/** What a player has typed, as a number of weeks. */
export function weeksFrom(typed: string): number {
  const weeks = Number.parseInt(typed, 10) || 4;
  return Math.min(FURTHEST_WEEK, Math.max(1, weeks));
}

/** The weeks that the player had in mind before: the date they set, or else the rollout they planned. */
export function proposedWeeks(project: Project): number {
  const { releaseSettings, rolloutWeeks } = project;
  const chosen = releaseSettings.scheduleType === 'schedule' && releaseSettings.weeksOut;
  return weeksFrom(String(chosen || rolloutWeeks || releaseSettings.weeksOut || weeksAhead(project)));
}

/** Sets the week in which it comes out by itself. */
export function scheduleAlbum(id: number, weeks: number): void {
  refuseOnBreak('release');
  const project = albumAhead(id);
  refuseUncleared(project);
  project.releaseSettings = { scheduleType: 'schedule', weeksOut: weeks };
  project.status = 'scheduled';
  project.timerTotalWeeks = weeks;
  comeOutIn(project, weeks);
  if (hasCampaign(project)) ensurePresaveListing(project);
  const when = `will automatically release on ${project.releaseDate}.`;
  showToast('Album Scheduled', `"${project.title}" ${when}`, 'success');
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

/** Back into the vault. Whoever had saved it ahead is lost, and so is the price of the campaign. */
export function callOffAlbum(project: Project): void {
  switchCampaign(project, false);
  loseDate(project);
  Object.assign(project, { presaveCount: 0, presaveStartWeek: null });
}

function loseDate(project: Project): void {
  Object.assign(project, {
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
 * Every week, once the date has moved on: what is due comes out, also when its week passed in jail. What is not ready
 * waits another week, however often. What the label has turned down goes back into the vault, and people who have saved
 * it wait for another date.
 */
export function releaseScheduledProjects(weeklyEventsLog: WeeklyEventLog): void {
  const isDue = (project: Project) => {
    const week = Number(project.scheduledReleaseWeek);
    return canComeOut(project) && week > 0 && week <= state.week;
  };
  for (const project of state.projects.filter(isDue)) {
    if (isTurnedDown(project)) {
      loseDate(project);
      tellOfReturn(weeklyEventsLog, project, state.label.name);
    } else if (isHeldBack(project) || !comesOut(project)) {
      comeOutIn(project, 1);
      project.heldWeek = state.week;
    } else log({ weeklyEventsLog }, 'plain', 'Released ', { bold: `"${project.title}"` });
  }
}

/** The player hears of it once. */
function isHeldBack(project: Project): boolean {
  const missing = missingFor(project);
  if (missing && !project._timerWarned) {
    project._timerWarned = true;
    showToast('Release Held', `"${project.title}" needs: ${missing}.`, 'error');
  }
  return missing !== '';
}

function comesOut(project: Project): boolean {
  try {
    confirmReleaseProject(project.id);
  } catch (thrown) {
    if (!answerThrown(thrown)) throw thrown;
    return false;
  }
  showToast('Album Dropped! 🎉', `"${project.title}" just auto-released!`, 'success');
  return true;
}
