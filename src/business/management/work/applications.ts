/*
 * Finds the award shows and festivals that are open, and enters the player for them when a task
 * runs. Some time can pass between planning and running, so both task functions check the window
 * again before they submit. Success is returned as text and counted in the management results,
 * while a refusal is thrown as Unable.
 */
import { _runAutoSubmit } from '../../../career/awards/auto-submit';
import { AWARD_SHOWS, type AwardShow } from '../../../career/awards/award-shows.data';
import { isEntered } from '../../../career/awards/entries';
import { isSubmissionOpen } from '../../../career/awards/phase';
import { cvtCareerActionAllowed } from '../../../common/career-guard';
import { awardSeasonYear } from '../../../core/award-year';
import { state } from '../../../core/state';
import { fesSubmit } from '../../../live/festivals/apply';
import { type FestivalEntry, fesEnsure, fesEntry } from '../../../live/festivals/record';
import type { ManagerTask } from '../record';
import { Unable } from './unable';

/** Award shows that the player can enter now. */
export const openAwardShows = (): AwardShow[] =>
  AWARD_SHOWS.filter((show) => isSubmissionOpen(show) && !isEntered(show));

/** Festivals that accept applications now. */
export const openFestivals = (): FestivalEntry[] =>
  fesEnsure().entries.filter(({ status, year }) => status === 'open' && year === awardSeasonYear());

/** Enters the player for an award. The fee is paid to the show once a year, in addition to the salary. */
export function enterAwards({ data }: ManagerTask<'awards'>): string {
  const show = AWARD_SHOWS.find(({ id }) => id === data.id);
  // The year matters because a show keeps its id from season to season. A task from last season
  // must not enter this one.
  if (!show || data.year !== awardSeasonYear() || !isSubmissionOpen(show)) {
    throw new Unable('Award submission window has closed.', true);
  }
  // Checked after the window, so a closed window is the reason given even during a break.
  const isOnBreak = !cvtCareerActionAllowed('awards', true);
  // During a break _runAutoSubmit isn't called at all. If it returns nothing, that counts as no
  // entries.
  const { entered, reason } = isOnBreak
    ? { entered: 0, reason: 'break' as const }
    : (_runAutoSubmit(show, 'best', { silent: true }) ?? { entered: 0, reason: 'none' as const });
  // Comes before the reasons: if at least one category was entered, the task has succeeded.
  if (entered > 0) {
    state.management.results.submissions += entered;
    return `Submitted ${entered} eligible categories. Award entry fees are separate from salary.`;
  }
  // A normal result and not a refusal, but it adds nothing to the submissions.
  if (reason === 'already') return 'Already entered; no duplicate fee.';
  if (reason === 'cash') throw new Unable('Not enough available cash for the award entry fee.');
  if (reason === 'break') throw new Unable('Awards have to wait until your career break is over.');
  throw new Unable('No eligible releases.');
}

export function applyToFestival({ data }: ManagerTask<'events'>): string {
  // A festival without an entry fails the next check just like a closed one.
  const entry = fesEntry(data.id);
  if (entry?.status !== 'open' || entry.year !== data.year) {
    throw new Unable('Festival application window has closed.', true);
  }
  if (!cvtCareerActionAllowed('performance', true)) {
    throw new Unable('Festivals have to wait until your career break is over.');
  }
  fesSubmit(data.id);
  // Reads the entry again, since only the new status proves that the application went through. The
  // count is raised after that.
  if (fesEntry(data.id)?.status !== 'submitted') throw new Unable('Application was not submitted.');
  state.management.results.submissions += 1;
  return 'Festival application submitted. No tour was created and acceptance is not guaranteed.';
}
