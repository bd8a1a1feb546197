/*
 * Lists played concerts, newest first, at fixed distances from the given week, with the last
 * concert matching the newest entry.
 */
import type { Career } from '../../src/core/record/career';
import type { PastEvent } from '../../src/core/record/stage';

/** Concerts that the artist has played. */
export const onStage = (week: number): Partial<Career> => ({
  pastEvents: [
    show('Grand Theater', week - 3, 2_000, 100, 1_875),
    show('Neon Nightclub', week - 9, 500, 83, 467),
    show('Local Dive Bar', week - 40, 100, 61, 45),
  ],
  concertLog: [week - 3],
  lastConcertWeek: week - 3,
});

/**
 * `fillRate` is a percentage: 500 seats at 83 give 415 visitors and, rounded down, 27 fans.
 */
const show = (
  name: string,
  week: number,
  capacity: number,
  fillRate: number,
  earnings: number,
): PastEvent => ({
  type: 'concert',
  name,
  date: `Week ${week}`,
  year: 2025,
  outcome: fillRate >= 98 ? 'Sold Out' : 'Completed',
  attendance: (capacity * fillRate) / 100,
  capacity,
  fillRate,
  earnings,
  buzz: 7,
  fans: Math.floor((capacity * fillRate) / 1_500),
});
