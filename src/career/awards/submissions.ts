import { notBuilt } from '../../core/not-built';
import type { Settings } from '../../core/record/career';
import { state } from '../../core/state';
import type { AwardShow } from './award-shows.data';

/** The season takes entries; `weekOfYear` counts from 1 to 48. */
export const isSubmissionOpen = ({ submissionWeek, nomWeek }: AwardShow, weekOfYear: number): boolean =>
  weekOfYear >= submissionWeek && weekOfYear < nomWeek;

/** The player is in the running there, in whatever category. */
export const isEntered = ({ id }: AwardShow, year: number): boolean =>
  state.activeNominations.some((entry) => entry.awardId === id && entry.year === year);

/** In how many categories the player was entered, or why in none. */
export interface AutoSubmission {
  entered: number;
  reason?: 'already' | 'cash' | 'none' | 'break';
}

/** Enters a fitting work in every category of a show, for one fee. */
export const _runAutoSubmit = notBuilt('_runAutoSubmit') as (
  show: AwardShow,
  mode: NonNullable<Settings['autoSubmitMode']>,
  options?: { silent?: boolean },
) => AutoSubmission | undefined;
