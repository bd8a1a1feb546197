import { formatCompact, formatMoney, withSign } from '../../../core/format';
import { isPlayed, type TourStop } from '../../../core/record/tour-stop';
import { FigureTile } from '../../../ui/figure-tile';
import { SectionTitle } from '../../../ui/section-title';
import { journeyOf } from '../diary/way';
import { recap } from '../route/recap';

/** The totals of a running or past tour. */
export function RecapCard({ tour }: { tour: { schedule: readonly TourStop[]; upfrontCost: number } }) {
  const { attendance, sellThrough, profit, shows, net, setup, best, hasMissingLedgers } = recap(tour);
  const journey = journeyOf(tour.schedule.filter(isPlayed));
  return (
    <>
      <SectionTitle title="Tour recap" />
      <div class="grid grid-cols-3 gap-2">
        <FigureTile label="Attendance" figure={formatCompact(attendance)} />
        <FigureTile label="Sell-through" figure={`${Math.round(100 * sellThrough)}%`} />
        <FigureTile
          label="Profit"
          figure={withSign(profit, formatMoney)}
          note="after setup"
          tone={profit < 0 ? 'text-down' : 'text-up'}
        />
      </div>
      <p class="small pt-2.5">
        {journey && `${journey}. `}
        {shows} performed · Show net {formatMoney(net)} minus prepaid setup {formatMoney(setup)}.{' '}
        {best ? (
          <>
            Best reviewed show: <b class="text-ink">{best.city}</b> · {best.reviewScore ?? 0} score.
          </>
        ) : (
          'No performed shows.'
        )}
        {hasMissingLedgers &&
          ' Some older shows lack itemized costs. These totals use saved results, not reconstructed sales.'}
      </p>
    </>
  );
}
