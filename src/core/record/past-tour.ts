import type { Records } from './list';
import { lineupAct, type Tour, type TourPlan, type TourProgress } from './tour';
import { stops, type TourStop } from './tour-stop';

/** A tour that is over or was called off. The entry is written once and never changes. */
export type TourHistoryEntry = FinishedTour | CancelledTour;

interface PastTour
  extends Pick<TourPlan, 'name' | 'cover' | 'format' | 'reach' | 'partner' | 'setlistName' | 'setlistOrder'>,
    Pick<TourPlan, 'lineup' | 'playerGateShare' | 'prepaidSetup' | 'opener'>,
    Pick<TourProgress, 'upfrontCost' | 'earnings' | 'fansGained'>,
    Pick<TourProgress, 'merchEarnings' | 'merchGross' | 'merchUnitsSold'> {
  year: number;
  /** The number of dates: all that were booked, or only those played if the tour was called off. */
  cities: number;
  schedule: TourStop[];
  /** Only in older careers. */
  type?: string;
}

/** A finished tour. Unlike a cancelled one it has no id. */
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

/** Totals over all tours of the career. */
export interface TourMilestones {
  totalTours: number;
  totalShows: number;
  totalAttendance: number;
  /** Income from tickets and merch. */
  totalRevenue: number;
  totalMerchRevenue: number;
  totalMerchUnits: number;
  soldOutShows: number;
  stadiumShow?: boolean;
  biggestCrowd: ({ attendance: number } & ShowPlace) | null;
  highestGrossingShow: ({ revenue: number } & ShowPlace) | null;
  longestTour: { shows: number; name: string } | null;
  /** Ids of the milestones, in the order in which they were reached. */
  unlocked: string[];
  /** Tours that were finished before this record existed have been added. */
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
      // A finished tour has no id, and its place in the list changes with every new one.
      keyOf: ({ schedule, name, year }) => {
        const [first] = schedule as Partial<TourStop>[];
        return `pastTour:${first?.id ?? `${name}:${year}`}`;
      },
    },
  ],
};
