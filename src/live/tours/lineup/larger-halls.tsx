/*
 * Compares what the acts on the bill would charge for two lists of dates and shows one sentence
 * with the total rise. Acts whose fee stays the same or falls are left out, and if nobody asks for
 * more, nothing is rendered.
 */
import { formatMoney } from '../../../core/format';
import type { TourLineupAct } from '../../../core/record/tour';
import type { TourStop } from '../../../core/record/tour-stop';
import { sentence } from '../../../i18n/sentence';
import { feeFor } from '../artist-fee';
import { seatsFor } from '../route/route';
import { sumOf } from '../tickets/cents';

interface LargerHallsProps {
  lineup: readonly TourLineupAct[];
  before: readonly TourStop[];
  /** All dates, including those about to be booked. */
  after: readonly TourStop[];
}

/** Warns that larger venues raise the fees of the other acts for all shows. */
export function LargerHalls({ lineup, before, after }: LargerHallsProps) {
  const feeOver = (dates: readonly TourStop[], act: TourLineupAct) => feeFor(seatsFor(act, dates), act);
  // The strict comparison also keeps the sum below positive, since an act that became cheaper
  // can't offset the others.
  const dearer = lineup.filter((act) => feeOver(after, act) > feeOver(before, act));
  const [first] = dearer;
  if (!first) return null;
  // Adds only the differences: rises from 25,000 to 40,000 and from 10,000 to 12,000 give 17,000.
  const more = sumOf(dearer, (act) => feeOver(after, act) - feeOver(before, act));
  return (
    <p class="small pt-2 text-ink">
      {dearer.length === 1
        ? sentence`In larger venues, ${first.name} will ask for ${formatMoney(more)} more a night.`
        : sentence`In larger venues, the other acts ask for ${formatMoney(more)} more a night.`}
    </p>
  );
}
