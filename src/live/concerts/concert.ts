import { keepInCareer } from '../../core/keep-in-career';
import { careerMemory } from '../../core/this-career';
import type { ConcertVenue } from './venues.data';

/** A concert, from choosing the venue to the last song. */
export interface Concert {
  venue: ConcertVenue;
  /** Song ids in playing order. */
  setlist: readonly number[];
  stage: 'planned' | 'live';
  currentSongIdx: number;
  /** The mood of the audience, up to 100. At 0 they leave. */
  hype: number;
  /** Income from the songs so far. */
  cashEarned: number;
}

interface RunningConcert {
  /** The venue if a concert is running. */
  runningConcert: string | null;
}

declare module '../../core/record/career' {
  interface Career extends RunningConcert {}
}

keepInCareer<RunningConcert>({}, () => ({ runningConcert: null }));

export const concertState = careerMemory<Concert | null>(() => null);
