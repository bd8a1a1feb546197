import { keepInCareer } from '../../core/keep-in-career';

interface PerformanceFields {
  /** The shows whose offers the player has answered, by show and year. */
  awardPerformances: Record<string, true>;
}

declare module '../../core/record/career' {
  interface Career extends PerformanceFields {}
}

keepInCareer<PerformanceFields>({}, () => ({ awardPerformances: {} }));
