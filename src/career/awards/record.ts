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

/** The night that the player sits through. Who is nominated and who has won stands in `awardSeason`. */
export interface AwardNight {
  showId: string;
  year: number;
  /** The category that is being presented; past the last one at the end. */
  currentIdx: number;
  page: 'intro' | 'category' | 'nominees' | 'envelope' | 'result' | 'finale';
  presenter: string;
  /** What is said of the night when it is over. */
  headline: string;
}

interface AwardFields {
  /** The entry fees that are paid, by show and year. */
  awardEntryFees: Record<string, true>;
  /** What was done to be noticed, by show and year. */
  awardCampaigns: Record<string, AwardCampaign>;
  awardNight: AwardNight | null;
}

declare module '../../core/record/career' {
  interface Career extends AwardFields {}
}

keepInCareer<AwardFields>({}, () => ({ awardEntryFees: {}, awardCampaigns: {}, awardNight: null }));

/** Under which fees, campaigns and results of a season are kept. */
export const _awardFeeKey = ({ id }: { id: string }, year: number): string => `${id}_${year}`;

type Marks = Record<`attended_${string}_${number}`, true | undefined>;

const marks = (): Marks => state as unknown as Marks;

/** The player has been to that ceremony, or has let it go by. */
export const hasAttended = (showId: string, year: number): boolean =>
  marks()[`attended_${showId}_${year}`] === true;

export function markAttended(showId: string, year: number): void {
  marks()[`attended_${showId}_${year}`] = true;
}
