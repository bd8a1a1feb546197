/*
 * Shows the finished plan for a last look: its role, title, reach and number of dates, then
 * guarantees and ticket prices, then the prepaid account. It changes nothing in the plan. The
 * price itself is left to `PlanAccount`, so the sums here are for the text alone.
 */
import { counted } from '../../../common/counted';
import { formatNumber } from '../../../core/format';
import { sumOf } from '../../../core/numbers';
import { inLanguage } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { Cover } from '../../../ui/cover';
import { TOUR_FORMATS } from '../draft/choices.data';
import type { TourDraft } from '../draft/draft';
import { coverOf } from '../draft/launch';
import { PlanAccount } from '../draft/plan-sums';
import { reachName } from '../reach-name';

/** The last step: a summary of the tour and its price. */
export function BooksStep({ plan }: { plan: TourDraft }) {
  const { title, format, reach, lineup, stops, ticketTiers } = plan;
  const role = TOUR_FORMATS.find(({ id }) => id === format)?.label;
  // An act gets its fee for each date, so fees of 500 and 300 over 4 stops make 3,200. With no
  // stops it is 0.
  const guarantees = sumOf(lineup, ({ fee }) => fee) * stops.length;
  // Sections that are switched off are left out. One with 60 percent of the seats at 45 dollars
  // ends in `60% / $45`.
  const tickets = ticketTiers
    .filter(({ enabled }) => enabled)
    .map(({ name, pct, price }) => `${inLanguage(name)} ${pct}% / $${formatNumber(price)}`)
    .join(' · ');
  return (
    <>
      <section class="flex items-center gap-3.5 pb-4">
        <Cover src={coverOf(plan)} size={72} radius={14} />
        <div class="min-w-0 flex-1">
          <p class="label">{role}</p>
          <h2 dir="auto" class="title line-clamp-3 break-words py-0.5">
            {title}
          </h2>
          <p class="small">
            {reachName(reach)} · {counted(stops.length, 'date')}
          </p>
        </div>
      </section>
      <p class="pb-3 text-[14px]">
        {sentence`Lineup guarantees included: $${formatNumber(guarantees)}. Tickets: ${tickets}.`}
      </p>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: nothing on this step takes the focus, and keys have to scroll it. */}
      <section aria-label="Prepaid cost" tabIndex={0} class="card">
        <PlanAccount plan={plan} />
      </section>
    </>
  );
}
