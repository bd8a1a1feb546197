import type { Records } from './list';
import { lineupAct, type Tour, type TourPlan, type TourProgress } from './tour';
import { stops, type TourStop } from './tour-stop';

/** A tour that is over, or was called off. Both are written once, as they were. */
export type TourHistoryEntry = FinishedTour | CancelledTour;

interface PastTour
  extends Pick<TourPlan, 'name' | 'cover' | 'format' | 'reach' | 'partner' | 'setlistName' | 'setlistOrder'>,
    Pick<TourPlan, 'lineup' | 'playerGateShare' | 'prepaidSetup' | 'opener'>,
    Pick<TourProgress, 'upfrontCost' | 'earnings' | 'fansGained'>,
    Pick<TourProgress, 'merchEarnings' | 'merchGross' | 'merchUnitsSold'> {
  year: number;
  /** All dates that were booked, or those that were played where it was called off. */
  cities: number;
  schedule: TourStop[];
  /** Only in older careers. */
  type?: string;
}

/** It has no id. */
export interface FinishedTour extends PastTour {
  id?: undefined;
  cancelled?: undefined;
  region?: Tour['region'];
  staff: string[];
  transport: string;
  production: string;
  merch: boolean;
  merchItemIds: string[];
  liveAlbumRecorded: boolean;
  concertFilmRecorded: boolean;
}

export interface CancelledTour extends PastTour, Omit<Tour, keyof PastTour | 'active'> {
  active: false;
  cancelled: true;
}

/** What the career's tours have reached in all. */
export interface TourMilestones {
  totalTours: number;
  totalShows: number;
  totalAttendance: number;
  /** Tickets and merch. */
  totalRevenue: number;
  totalMerchRevenue: number;
  totalMerchUnits: number;
  soldOutShows: number;
  stadiumShow?: boolean;
  biggestCrowd: ({ attendance: number } & ShowPlace) | null;
  highestGrossingShow: ({ revenue: number } & ShowPlace) | null;
  longestTour: { shows: number; name: string } | null;
  /** Ids, in the order in which they were reached. */
  unlocked: string[];
  /** Tours from before this record existed have been counted. */
  _historyMigrated?: boolean;
}

interface ShowPlace {
  city: string;
  venue: string;
  tour: string;
}

export const noTourMilestones = (): TourMilestones => ({
  totalTours: 0,
  totalShows: 0,
  totalAttendance: 0,
  totalRevenue: 0,
  totalMerchRevenue: 0,
  totalMerchUnits: 0,
  soldOutShows: 0,
  biggestCrowd: null,
  highestGrossingShow: null,
  longestTour: null,
  unlocked: [],
});

export const pastTours: Records<TourHistoryEntry> = {
  least: { year: 0, cities: 0, earnings: 0, fansGained: 0, schedule: [] },
  signed: ['earnings', 'merchEarnings', 'netEarnings', 'merchRevenue'],
  lists: { schedule: stops, setlistOrder: 'songIds', lineup: lineupAct },
  pictures: [
    {
      from: ['cover'],
      to: ['cover'],
      // It has no id of its own, and its place in the list changes with every new tour.
      keyOf: ({ schedule, name, year }) => {
        const [first] = schedule as Partial<TourStop>[];
        return `pastTour:${first?.id ?? `${name}:${year}`}`;
      },
    },
  ],
};
