/*
 * Defines what a career stores about interviews and registers those fields with `keepInCareer`.
 * Registration happens when the module is loaded, which is why other modules import it for its
 * effect besides its types. An entry goes from `requests` to `scheduled` to `running`, and ends as
 * a result in `archive`.
 */
import { keepInCareer } from '../../core/keep-in-career';
import type { Records } from '../../core/record/list';

export interface InterviewOutlet {
  id: string | number;
  name: string;
  type: string;
  /**
   * Decides how much buzz an artist needs before the outlet invites them. A new size also needs an
   * entry in `BUZZ_ABOVE`.
   */
  size: 'Small' | 'Medium' | 'Large' | 'Viral';
  icon: string;
  color: string;
}

export interface InterviewRequest {
  /**
   * Accepting, declining and starting all find the request by this id, so it must be unique within
   * its list.
   */
  id: number;
  outlet: InterviewOutlet;
  tone: 'Friendly' | 'Neutral' | 'Spicy';
  topics: string[];
}

export interface InterviewResult {
  outlet: InterviewOutlet;
  /** The day on the player's calendar, as text. */
  date: string;
  week: number;
  result: 'Positive' | 'Mixed' | 'Disaster';
  /**
   * The changes from this interview, before fans are kept at zero or above: a loss of 30 is stored
   * as -30 even if the artist had only 4.
   */
  stats: { fans: number; buzz: number };
}

export interface Interviews {
  /** Newest first. */
  requests: InterviewRequest[];
  /** In the order in which they were accepted. */
  scheduled: InterviewRequest[];
  /** The interview that the player is giving right now. */
  running?: InterviewRequest;
  /** Newest first. */
  archive: InterviewResult[];
}

interface InterviewFields {
  interviews: Interviews;
}

/**
 * Merges the field into `Career`, so that `state.interviews` is typed everywhere.
 */
declare module '../../core/record/career' {
  interface Career extends InterviewFields {}
}

/**
 * `size` has no blank value, so the smallest one stands in.
 */
const outlet: InterviewOutlet = { id: '', name: '', type: '', size: 'Small', icon: '', color: '' };
const request: Records<InterviewRequest> = {
  least: { outlet, tone: 'Neutral', topics: [] },
  lists: { topics: 'texts' },
};

// The paths have to match the field names in `Interviews`. A new career starts without `running`,
// since its absence means that no interview is going on.
keepInCareer<InterviewFields>(
  {
    'interviews.requests': request,
    'interviews.scheduled': request,
    'interviews.running.topics': { holds: 'texts' },
    'interviews.archive': {
      least: { outlet, date: '', week: 0, result: 'Mixed', stats: { fans: 0, buzz: 0 } },
      signed: ['fans', 'buzz'],
    },
  },
  () => ({
    interviews: { requests: [], scheduled: [], archive: [] },
  }),
);
