/*
 * Shows the totals of a tour as three tiles and a line of text. All sums come from `recap`; this
 * component only formats them and picks the wording. It takes just a schedule and the prepaid
 * costs, so it does not need a whole tour record.
 */
import { formatCompact, formatMoney } from '../../../core/format';
import type { TourStop } from '../../../core/record/tour-stop';
import { FigureTile } from '../../../ui/figure-tile';
import { SectionTitle } from '../../../ui/section-title';
import { recap } from '../route/recap';

/** The totals of a tour. */
export function RecapCard({ tour }: { tour: { schedule: readonly TourStop[]; upfrontCost: number } }) {
  // `sellThrough` is a fraction, so 0.5 is shown as 50%. `best` can be missing, and the card then
  // says that no show was performed.
  const { attendance, sellThrough, profit, shows, net, setup, best, hasMissingLedgers } = recap(tour);
  return (
    <section>
      <SectionTitle title="Tour recap" />
      <div class="grid grid-cols-3 gap-2">
        <FigureTile label="Attendance" figure={formatCompact(attendance)} />
        <FigureTile label="Sell-through" figure={`${Math.round(100 * sellThrough)}%`} />
        <FigureTile label="Profit after setup" figure={formatMoney(profit)} />
      </div>
      <p class="small pt-2.5">
        {shows} performed · Show net {formatMoney(net)} minus prepaid setup {formatMoney(setup)}.{' '}
        <span>
          {best
            ? `Best reviewed show: ${best.city} · ${best.reviewScore ?? 0} score.`
            : 'No performed shows.'}
        </span>{' '}
        {hasMissingLedgers &&
          'Some older shows lack itemized costs. These totals use saved results, not reconstructed sales.'}
      </p>
    </section>
  );
}
