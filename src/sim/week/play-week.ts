import { type CareerCopy, copyCareer, goBackTo } from '../../core/career-copy';
import { steps } from '../../core/steps';
import { PHASES } from './phases';
import { newWeek } from './week';

/** The last moments of a week, before the next one is worked out. The copy is the career as the player left it. */
export const beforeNextWeek = steps<[CareerCopy]>('before the next week');

/**
 * A week happens whole or not at all: when a phase fails, the career is again what it was before. False when the week
 * was stopped: the artist sits in jail, or is no more.
 */
export function processNextWeek(): boolean {
  const before = copyCareer();
  beforeNextWeek.run(before);
  const week = newWeek();
  for (const [phase, run] of PHASES) {
    try {
      if (run(week) === 'stopped') return false;
    } catch (error) {
      goBackTo(before);
      throw new Error(`"${phase}" failed`, { cause: error });
    }
  }
  return true;
}
