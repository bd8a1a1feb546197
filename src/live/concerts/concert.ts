import { keepInCareer } from '../../core/keep-in-career';
import { careerMemory } from '../../core/this-career';
import type { Shout } from '../scene/now-playing';
import type { Freshness, StageMove } from './moves';
import type { ConcertVenue } from './venues.data';

/** A concert, from the choice of its venue to the end of the evening. */
export interface Concert {
  venue: ConcertVenue;
  /** Ids, in the order in which they are played. */
  setlist: readonly number[];
  stage: 'planned' | 'live' | 'cancelled' | 'played';
  currentSongIdx: number;
  /** Of the crowd, up to 100. At 0 it leaves. */
  hype: number;
  fresh: Freshness;
  /** In this song. */
  lastMove: StageMove | null;
  /** Takings of the songs so far. */
  cashEarned: number;
  /** The hype as each song so far was over. */
  heard: readonly number[];
  /** What the crowd has just said: to a move, or to the end of a song and to the next one. */
  answers: readonly Shout[];
}

interface RunningConcert {
  /** The venue where the player is on stage now. */
  runningConcert: string | null;
}

declare module '../../core/record/career' {
  interface Career extends RunningConcert {}
}

keepInCareer<RunningConcert>({}, () => ({ runningConcert: null }));

export const concertState = careerMemory<Concert | null>(() => null);
