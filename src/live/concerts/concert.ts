import { keepInCareer } from '../../core/keep-in-career';
import { careerMemory } from '../../core/this-career';
import type { Shout } from '../scene/now-playing';
import type { Freshness, StageMove } from './moves';
import type { ConcertVenue } from './venues.data';

/** A concert, from choosing the venue to the last song. */
export interface Concert {
  venue: ConcertVenue;
  /** Song ids in playing order. */
  setlist: readonly number[];
  stage: 'planned' | 'live' | 'cancelled' | 'played';
  currentSongIdx: number;
  /** The mood of the audience, up to 100. At 0 they leave. */
  hype: number;
  fresh: Freshness;
  /** The last move in the current song. */
  lastMove: StageMove | null;
  /** Income from the songs so far. */
  cashEarned: number;
  /** The hype at the end of each song so far. */
  heard: readonly number[];
  /** What the audience has just shouted, either about a move or between two songs. */
  answers: readonly Shout[];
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
