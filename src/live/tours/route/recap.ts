import { count, orZero } from '../../../core/numbers';
import { isPlayed, type TourStop } from '../../../core/record/tour-stop';

/** The totals of a tour. */
export interface TourRecap {
  shows: number;
  net: number;
  /** Paid before ticket sales began. */
  setup: number;
  profit: number;
  attendance: number;
  /** Sold tickets as a share of the seats on sale. */
  sellThrough: number;
  /** The show with the best reviews. */
  best: TourStop | null;
  /** Older careers don't have the figures of every show. */
  hasMissingLedgers: boolean;
}

export function recap(tour: { schedule?: readonly TourStop[]; upfrontCost?: number }): TourRecap {
  const done = (tour.schedule ?? []).filter(isPlayed);
  const sum = (figure: (stop: TourStop) => unknown) =>
    done.reduce((total, stop) => total + orZero(figure(stop)), 0);
  const net = sum(({ ledger, netEarnings }) => ledger?.net ?? netEarnings);
  const setup = count(tour.upfrontCost);
  const attendance = sum(({ ticketsSold, ledger }) => ticketsSold ?? ledger?.ticket?.ticketsSold);
  const seats = sum(({ maxCapacity }) => maxCapacity);
  const best = done.reduce<TourStop | null>(
    (first, stop) => (first && orZero(first.reviewScore) >= orZero(stop.reviewScore) ? first : stop),
    null,
  );
  return {
    shows: done.length,
    net,
    setup,
    profit: net - setup,
    attendance,
    sellThrough: seats > 0 ? attendance / seats : 0,
    best,
    hasMissingLedgers: done.some(({ ledger }) => !ledger),
  };
}
