import { formatCompact, formatMoney, withSign } from '../../../core/format';
import type { TourStop } from '../../../core/record/tour-stop';
import { inSense } from '../../../i18n/in-language';
import { counted } from '../../../music/catalog/counted';
import { FigureTile } from '../../../ui/figure-tile';
import { SectionTitle } from '../../../ui/section-title';
import { recap } from '../route/recap';

/** The totals of a past tour. */
export function RecapCard({ tour }: { tour: { schedule: readonly TourStop[]; upfrontCost: number } }) {
  const { attendance, sellThrough, profit, shows, net, setup, best, hasMissingLedgers } = recap(tour);
  return (
    <>
      <SectionTitle title="Tour recap" />
      <div class="grid grid-cols-3 gap-2">
        <FigureTile label="People" figure={formatCompact(attendance)} note={`at ${counted(shows, 'show')}`} />
        <FigureTile
          label={inSense('Full', 'of people')}
          figure={`${Math.round(100 * sellThrough)}%`}
          note="of all seats"
        />
        <FigureTile
          label="Profit"
          figure={withSign(profit, formatMoney)}
          note="after all costs"
          tone={profit < 0 ? 'text-down' : 'text-up'}
        />
      </div>
      <p class="small pt-2.5">
        {shows === 0
          ? `You didn't play a single show, and the tour cost ${formatMoney(setup)}.`
          : `The shows earned ${formatMoney(net)}, and the tour cost ${formatMoney(setup)}.`}
        {best && (
          <>
            {' '}
            Best review: <b class="text-ink">{best.city}</b>, {best.reviewScore ?? 0} of 100.
          </>
        )}
        {hasMissingLedgers && ' Some older shows have no list of their costs.'}
      </p>
    </>
  );
}
