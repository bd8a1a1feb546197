import { state } from '../../../core/state';

type Foresight = (weeks: number) => number;

let levelIn: Foresight = () => state.careerLevel;

/** `wiring/` connects the career levels, which know what the next one asks for. */
export const connectLevels = (foresee: Foresight): void => {
  levelIn = foresee;
};

/** The career level that the artist is likely to have in so many weeks. It decides how much a song can stream. */
export const levelAhead = (weeks: number): number => (weeks > 0 ? levelIn(weeks) : state.careerLevel);
