import { keepInCareer } from '../../core/keep-in-career';

interface PerformanceFields {
  /** Which shows have had an answer to their offer, by show and year. */
  awardPerformances: Record<string, true>;
}

declare module '../../core/record/career' {
  interface Career extends PerformanceFields {}
}

keepInCareer<PerformanceFields>({}, () => ({ awardPerformances: {} }));
