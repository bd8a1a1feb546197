import type { TourMilestones } from '../../core/record/past-tour';

interface TourMilestone {
  /** Careers keep it. */
  id: string;
  title: string;
  text: string;
  icon: string;
  isReached: (records: TourMilestones) => boolean;
}

/** In the order in which they are announced. */
export const TOUR_MILESTONE_DEFS: readonly TourMilestone[] = [
  {
    id: 'first_show',
    title: 'First Night',
    text: 'Complete your first tour show.',
    icon: 'microphone',
    isReached: ({ totalShows }) => totalShows >= 1,
  },
  {
    id: 'sold_out',
    title: 'No Empty Seats',
    text: 'Sell out a tour stop.',
    icon: 'fire',
    isReached: ({ soldOutShows }) => soldOutShows >= 1,
  },
  {
    id: 'road_regular',
    title: 'Road Regular',
    text: 'Complete 10 tour shows.',
    icon: 'road',
    isReached: ({ totalShows }) => totalShows >= 10,
  },
  {
    id: 'crowd_100k',
    title: '100K in the Crowd',
    text: 'Perform for 100,000 people across your tours.',
    icon: 'users',
    isReached: ({ totalAttendance }) => totalAttendance >= 100_000,
  },
  {
    id: 'stadium',
    title: 'Stadium Status',
    text: 'Complete a show with at least 50,000 capacity.',
    icon: 'landmark',
    isReached: ({ stadiumShow }) => stadiumShow === true,
  },
  {
    id: 'million_gross',
    title: 'Million-Dollar Road',
    text: 'Earn $1,000,000 from touring.',
    icon: 'sack-dollar',
    isReached: ({ totalRevenue }) => totalRevenue >= 1_000_000,
  },
  {
    id: 'merch_1000',
    title: 'Merch Movement',
    text: 'Sell 1,000 items on tour.',
    icon: 'tshirt',
    isReached: ({ totalMerchUnits }) => totalMerchUnits >= 1_000,
  },
  {
    id: 'five_tours',
    title: 'Touring Institution',
    text: 'Finish five complete tours.',
    icon: 'globe-americas',
    isReached: ({ totalTours }) => totalTours >= 5,
  },
  {
    id: 'fifty_shows',
    title: 'Live Legend',
    text: 'Complete 50 tour shows.',
    icon: 'trophy',
    isReached: ({ totalShows }) => totalShows >= 50,
  },
];
