import type { Tour } from '../core/record/tour';
import { cvtCareerActionAllowed } from './career-guard';

/** Whether the tour plays the shows of this week by itself. Not while its crew rests, or on a career break. */
export const playsByItself = (tour: Tour, week: number): boolean =>
  tour.autoRun &&
  tour.phase !== 'selling' &&
  tour.restWeek !== week - 1 &&
  cvtCareerActionAllowed('performance', true);
