import { awardWeekOfYear } from '../../core/award-year';
import type { AwardShow } from './award-shows.data';

/** The state of a show's season. */
export type Phase = 'idle' | 'open' | 'nominations' | 'ceremony' | 'concluded';

type Weeks = Pick<AwardShow, 'submissionWeek' | 'nomWeek' | 'eventWeek'>;

/** `week` is the week of the game year, from 1 to 48. */
export function phaseOf({ submissionWeek, nomWeek, eventWeek }: Weeks, week = awardWeekOfYear()): Phase {
  if (week < submissionWeek) return 'idle';
  if (week < nomWeek) return 'open';
  if (week < eventWeek) return 'nominations';
  return week === eventWeek ? 'ceremony' : 'concluded';
}

/** The show accepts entries. */
export const isSubmissionOpen = (show: AwardShow): boolean => phaseOf(show) === 'open';
