import { formatNumber } from '../../../core/format';
import type { TourLineupAct } from '../../../core/record/tour';
import type { TourStop } from '../../../core/record/tour-stop';
import { contractCost } from '../route/route';

interface LargerHallsProps {
  lineup: readonly TourLineupAct[];
  /** That are about to be booked. */
  dates: readonly TourStop[];
}

/** Says before it is booked who has agreed to smaller halls, and what they ask for these. */
export function LargerHalls({ lineup, dates }: LargerHallsProps) {
  const moreFor = (act: TourLineupAct): number =>
    contractCost([act], dates) - contractCost([{ ...act, largestHall: Infinity }], dates);
  const dearer = lineup.filter((act) => moreFor(act) > 0);
  const [first, ...others] = dearer;
  if (!first) return null;
  const more = dearer.reduce((sum, act) => sum + moreFor(act), 0);
  return (
    <p class="small pt-2 text-ink">
      {others.length === 0
        ? `${first.name} signed for up to ${formatNumber(first.largestHall!)} seats, and asks`
        : `${first.name} and ${others.length} more signed for smaller halls, and ask`}{' '}
      ${formatNumber(more)} on top.
    </p>
  );
}
