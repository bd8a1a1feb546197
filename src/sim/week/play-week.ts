import { type CareerCopy, copyCareer, goBackTo } from '../../core/career-copy';
import { answerTap } from '../../core/refusal';
import { steps } from '../../core/steps';
import { PHASES } from './phases';
import { newWeek } from './week';

/** Runs at the end of a week, before the next one is worked out. The copy is the career as the player left it. */
export const beforeNextWeek = steps<[CareerCopy]>('before the next week');

/**
 * Plays one week completely or not at all: if a phase fails, the career is restored. False if the week ended early
 * because the artist is in jail or has died.
 */
export function processNextWeek(): boolean {
  // What the week pays isn't paid by a tap on its loading screen.
  answerTap();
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
