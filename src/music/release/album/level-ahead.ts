import type { Career } from '../../../core/record/career';
import { state } from '../../../core/state';

/** The fans and buzz that an artist has once an album is out. */
export type Known = Pick<Career, 'fans' | 'buzz'>;

type Foresight = (weeks: number, known: Known) => number;

let levelIn: Foresight = () => state.careerLevel;

/** `wiring/` connects the career levels, which know what the next one asks for. */
export const connectLevels = (foresee: Foresight): void => {
  levelIn = foresee;
};

/**
 * The career level that the artist is likely to have when an album comes out in so many weeks. It decides how much a song
 * can stream. The release itself can raise it, because a press run or a teaser pays off on that day.
 */
export const levelAhead = (weeks: number, known: Known): number =>
  weeks > 0 || known.fans > state.fans || known.buzz > state.buzz ? levelIn(weeks, known) : state.careerLevel;
