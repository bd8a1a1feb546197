import { now } from '../../../core/clock';
import { keepInCareer } from '../../../core/keep-in-career';

/** A small gift for every new career, and two large ones for players who want to skip the years without money. */
interface GrantFields {
  /** The gift for a new career is there. Missing once it has been collected. */
  isTributeWaiting?: true;
  /** The days of the last gift and the last daily grant, such as "Mon Jan 15 2024", and the week of the weekly one. */
  lastGodModeClaim?: string;
  lastGodCashDate?: string;
  lastPremiumClaimWeek?: number;
}

declare module '../../../core/record/career' {
  interface Career extends GrantFields {}
}

keepInCareer<GrantFields>({});

/** The day on the player's own calendar. */
export const today = (): string => new Date(now()).toDateString();
