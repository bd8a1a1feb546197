/*
 * Lists the touring milestones with their wording, their icon, the figure they depend on and the
 * goal. A milestone counts as reached once `count(records)` is at least `goal`. The entries hold
 * no progress themselves: the figures and the ids of unlocked milestones are in the record that is
 * passed in, so the same list serves for unlocking and for display.
 */
import type { TourMilestones } from '../../core/record/past-tour';

interface TourMilestone {
  /** Stored in careers, so it never changes. */
  id: string;
  title: string;
  text: string;
  icon: string;
  /** The figure that counts for it, and the value to reach. */
  count: (records: TourMilestones) => number;
  /**
   * Above 1, the milestones sheet also shows a progress bar until the goal is reached.
   */
  goal: number;
}

/** In the order in which they are announced. */
export const TOUR_MILESTONE_DEFS: readonly TourMilestone[] = [
  {
    id: 'first_show',
    title: 'First Night',
    text: 'Complete your first tour show.',
    icon: 'microphone',
    count: ({ totalShows }) => totalShows,
    goal: 1,
  },
  {
    id: 'sold_out',
    title: 'No Empty Seats',
    text: 'Sell out a tour stop.',
    icon: 'fire',
    count: ({ soldOutShows }) => soldOutShows,
    goal: 1,
  },
  {
    id: 'road_regular',
    title: 'Road Regular',
    text: 'Complete 10 tour shows.',
    icon: 'road',
    count: ({ totalShows }) => totalShows,
    goal: 10,
  },
  {
    id: 'crowd_100k',
    title: '100K in the Crowd',
    text: 'Perform for 100,000 people across your tours.',
    icon: 'users',
    count: ({ totalAttendance }) => totalAttendance,
    goal: 100_000,
  },
  {
    id: 'stadium',
    title: 'Stadium Status',
    text: 'Complete a show with at least 50,000 capacity.',
    icon: 'landmark',
    // The flag may be missing, so it is turned into 1 or 0 to fit a goal of 1. It is set after a
    // show, and adding past tours leaves it alone.
    count: ({ stadiumShow }) => Number(stadiumShow === true),
    goal: 1,
  },
  {
    id: 'million_gross',
    title: 'Million-Dollar Road',
    text: 'Earn $1,000,000 from touring.',
    icon: 'sack-dollar',
    count: ({ totalRevenue }) => totalRevenue,
    goal: 1_000_000,
  },
  {
    id: 'merch_1000',
    title: 'Merch Movement',
    text: 'Sell 1,000 items on tour.',
    icon: 'tshirt',
    count: ({ totalMerchUnits }) => totalMerchUnits,
    goal: 1_000,
  },
  {
    id: 'five_tours',
    title: 'Touring Institution',
    text: 'Finish five complete tours.',
    icon: 'globe-americas',
    // Rises once per finished tour and not with its shows, so this is reached at the end of a tour
    // or when past tours are added.
    count: ({ totalTours }) => totalTours,
    goal: 5,
  },
  {
    id: 'fifty_shows',
    title: 'Live Legend',
    text: 'Complete 50 tour shows.',
    icon: 'trophy',
    count: ({ totalShows }) => totalShows,
    goal: 50,
  },
];
