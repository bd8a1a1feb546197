import { formatNumber } from '../../../core/format';
import { inLanguage } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { Cover } from '../../../ui/cover';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { Switch } from '../../../ui/switch';
import { TOUR_FORMATS } from '../draft/choices.data';
import { changePlan, type TourDraft } from '../draft/draft';
import { coverOf } from '../draft/launch';
import { PlanAccount } from '../draft/plan-sums';
import type { PlannedStop } from '../route/planned-stop';
import { contractCost, route } from '../route/route';
import { showDate } from '../route/tour-date';

const whenPlayed = (first: PlannedStop, last: PlannedStop): string =>
  first.scheduledWeek === last.scheduledWeek
    ? showDate(first).long
    : sentence`Weeks ${first.scheduledWeek} to ${last.scheduledWeek}`;

/** The last step: a summary of the tour and its price. */
export function BooksStep({ plan }: { plan: TourDraft }) {
  const { title, format, lineup, stops, ticketTiers, autoRun } = plan;
  const dates = route(plan.stops).map(({ stop }) => stop);
  const [first, last] = [dates[0], dates.at(-1)];
  const role = TOUR_FORMATS.find(({ id }) => id === format)?.label;
  return (
    <>
      <section class="flex items-center gap-3.5 pb-4">
        <Cover src={coverOf(plan)} size={72} radius={14} />
        <div class="min-w-0 flex-1">
          <p class="label">{role}</p>
          <h2 dir="auto" class="title line-clamp-3 break-words py-0.5">
            {title}
          </h2>
          {first && last && <p class="small">{whenPlayed(first, last)}</p>}
        </div>
      </section>
      <SectionTitle title="The money" />
      <div class="card">
        <PlanAccount plan={plan} />
      </div>
      <SectionTitle title="Good to know" />
      <div class="card py-1">
        <SheetRow
          icon="users"
          value={`Lineup guarantees included: $${formatNumber(contractCost(lineup, stops))}`}
          line={lineup.length > 0 ? lineup.map(({ name }) => name).join(', ') : "You're playing alone."}
        />
        <SheetRow
          icon="ticket"
          value="Tickets"
          line={ticketTiers
            .filter(({ enabled }) => enabled)
            .map(({ name, pct, price }) => `${inLanguage(name)} ${pct}% / $${price}`)
            .join(' · ')}
        />
        <SheetRow
          icon="repeat"
          value="Auto-perform due dates"
          line="At the end of each week, as long as you have the energy."
          trailing={
            <Switch
              label="Auto-perform due dates"
              isOn={autoRun}
              onChange={(isOn) => changePlan({ autoRun: isOn })}
            />
          }
        />
      </div>
    </>
  );
}
