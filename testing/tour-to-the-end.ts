import type { Tour } from '../src/core/record/tour';
import { isDue, isPending } from '../src/core/record/tour-stop';
import { state } from '../src/core/state';
import { cvtTourSellWeek } from '../src/live/tours/sell-week';
import { settleShow } from '../src/live/tours/settle-show';

/** Plays every date of the running tour in its week, with a crew that never tires. Returns the income of the shows. */
export function playToTheEnd(): number {
  const tour = state.tour as Tour;
  const before = tour.earnings;
  for (;;) {
    for (const stop of tour.schedule.filter((date) => isDue(date, state.week))) {
      Object.assign(tour, { showsThisWeek: 0, morale: 100, phase: 'on_road' });
      settleShow(stop.id);
    }
    if (!tour.schedule.some(isPending)) return tour.earnings - before;
    state.week += 1;
    cvtTourSellWeek();
  }
}
