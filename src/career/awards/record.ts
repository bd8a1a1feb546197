import { keepInCareer } from '../../core/keep-in-career';
import { state } from '../../core/state';

/** What the player did in one season to be noticed by the voters of one show. */
export interface AwardCampaign {
  showId: string;
  year: number;
  /** From 0 to 100. */
  strength: number;
  /** How often each was done. */
  actions: Record<string, number>;
  /** Dollars. */
  spent: number;
}

interface AwardFields {
  /** The entry fees that are paid, by show and year. */
  awardEntryFees: Record<string, true>;
  /** What was done to be noticed, by show and year. */
  awardCampaigns: Record<string, AwardCampaign>;
}

declare module '../../core/record/career' {
  interface Career extends AwardFields {}
}

keepInCareer<AwardFields>({}, () => ({ awardEntryFees: {}, awardCampaigns: {} }));

/** Under which fees, campaigns and results of a season are kept. */
export const _awardFeeKey = ({ id }: { id: string }, year: number): string => `${id}_${year}`;

type Marks = Record<`attended_${string}_${number}`, true | undefined>;

/** The player has been to that ceremony, or has let it go by. */
export const hasAttended = (showId: string, year: number): boolean =>
  (state as unknown as Marks)[`attended_${showId}_${year}`] === true;
