/*
 * Sets the length, energy and paused activities of each kind of break. `pauseOf` looks up the plan
 * by the type stored in the career and blocks what its `pauses` contain.
 */
import type { BreakType } from '../core/record/career-evolution';

/** Everything in a career that a break can pause. */
export type Activity =
  | 'studio'
  | 'release'
  | 'promotion'
  | 'social'
  | 'video'
  | 'tour'
  | 'performance'
  | 'awards'
  | 'fan'
  | 'cinema';

interface BreakPlan {
  name: string;
  weeks: number;
  /** Energy that each week of the break brings. */
  energy: number;
  colour: string;
  /**
   * Whatever is missing here stays open during the break.
   */
  pauses: readonly Activity[];
}

/**
 * The part that all three plans share. `cinema` and `fan` are left out, because only longer breaks
 * add them.
 */
const WORK: readonly Activity[] = [
  'studio',
  'release',
  'promotion',
  'social',
  'video',
  'tour',
  'performance',
  'awards',
];

export const CAREER_BREAKS: Record<BreakType, BreakPlan> = {
  short: { name: 'Short Reset', weeks: 4, energy: 8, colour: '#60a5fa', pauses: WORK },
  full: { name: 'Full Break', weeks: 12, energy: 14, colour: '#fbbf24', pauses: [...WORK, 'cinema'] },
  aggressive: {
    name: 'Aggressive Break',
    weeks: 26,
    energy: 22,
    colour: '#fb7185',
    pauses: [...WORK, 'cinema', 'fan'],
  },
};
