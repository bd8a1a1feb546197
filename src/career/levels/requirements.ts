import type { CareerLevel } from './career-levels.data';
import type { CareerStats } from './evaluate';

/** Nobody can play a gig yet. Levels ask for them as soon as one can: take the word out then. */
const NOT_YET: readonly string[] = ['gigs'] satisfies (keyof CareerStats)[];

/** What the level asks for, as far as a career can have it. */
export function requirementsOf({ req }: CareerLevel): Partial<CareerStats> {
  return Object.fromEntries(Object.entries(req).filter(([kind]) => !NOT_YET.includes(kind)));
}
