import { awardSeasonYear } from '../../core/award-year';
import { keepInCareer } from '../../core/keep-in-career';
import { state } from '../../core/state';

/** The player's campaign for one show in one season. */
export interface AwardCampaign {
  showId: string;
  year: number;
  /** From 0 to 100. */
  strength: number;
  /** How often each action was done. */
  actions: Record<string, number>;
  /** Dollars. */
  spent: number;
}

/** The ceremony that the player is attending. Nominees and winners are in `awardSeason`. */
export interface AwardNight {
  showId: string;
  year: number;
  /** The index of the current category. At the end it is the number of categories. */
  currentIdx: number;
  page: 'intro' | 'category' | 'nominees' | 'envelope' | 'result' | 'finale';
  presenter: string;
  /** The headline after the ceremony. */
  headline: string;
}

interface AwardFields {
  /** Paid entry fees, by show and year. */
  awardEntryFees: Record<string, true>;
  /** Campaigns, by show and year. */
  awardCampaigns: Record<string, AwardCampaign>;
  awardNight: AwardNight | null;
  /** The award night that has begun last. It waits until the player has been called, also into the next year. */
  calledTo: Pick<AwardNight, 'showId' | 'year'> | null;
}

declare module '../../core/record/career' {
  interface Career extends AwardFields {}
}

keepInCareer<AwardFields>({}, () => ({
  awardEntryFees: {},
  awardCampaigns: {},
  awardNight: null,
  calledTo: null,
}));

/** The year of the show's next ceremony, or of the one that has just begun. */
export const yearOfNight = ({ id }: { id: string }): number =>
  state.calledTo?.showId === id ? state.calledTo.year : awardSeasonYear();

/** The key of a season, used for fees, campaigns and results. */
export const _awardFeeKey = ({ id }: { id: string }, year: number): string => `${id}_${year}`;

type Marks = Record<`attended_${string}_${number}`, true | undefined>;

const marks = (): Marks => state as unknown as Marks;

/** The player has attended this ceremony or skipped it. */
export const hasAttended = (showId: string, year: number): boolean =>
  marks()[`attended_${showId}_${year}`] === true;

export function markAttended(showId: string, year: number): void {
  marks()[`attended_${showId}_${year}`] = true;
}
