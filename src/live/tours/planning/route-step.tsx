/*
 * Draws one step of the tour planner from the plan it is given and keeps no state of its own. The
 * selling controls and the merchandise rows hand their changes to changePlan, while a booked night
 * is removed through dropNight. A control shows a new value once the step is drawn again with the
 * changed plan.
 */
import { counted } from '../../../common/counted';
import { formatNumber } from '../../../core/format';
import { open } from '../../../core/page';
import { cvtCountryFlag } from '../../../data/countries';
import { LongList } from '../../../ui/long-list';
import { NumberField } from '../../../ui/number-field';
import { PlainButton } from '../../../ui/plain-button';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { Switch } from '../../../ui/switch';
import { dropNight } from '../booking/book-night';
import { BookingForm } from '../booking/booking-form';
import { changePlan, type TourDraft } from '../draft/draft';
import { MerchRows } from '../merch-rows';
import type { PlannedStop } from '../route/planned-stop';
import { openRoute } from '../route/route-sheet';
import { TicketSections } from './ticket-sections';

/** The step for dates, tickets and merch. */
export function RouteStep({ plan }: { plan: TourDraft }) {
  // The heading and the list both read these stops, so the count matches the rows.
  const { stops, merchItemIds } = plan;
  return (
    <>
      <BookingForm mode="draft" />
      <SectionTitle isCount title={counted(stops.length, 'booked night')} />
      <LongList
        items={stops}
        rowHeight={64}
        keyOf={({ id }) => id}
        label="Booked nights"
        row={(stop) => <Night stop={stop} />}
      />
      <PlainButton icon="route" onClick={openRoute}>
        Route planner
      </PlainButton>
      <Selling plan={plan} />
      <SectionTitle title="Tour merchandise" />
      <MerchRows
        chosen={merchItemIds}
        onChange={(chosen) => changePlan({ merchItemIds: chosen })}
        returnTo={() => open('tour-planner')}
      />
    </>
  );
}

/**
 * The list gives every row a fixed height of 64, so the text must stay within it: the city is cut
 * to one line and the details to two. Removal goes by the id of the stop, which also keys the row,
 * so two nights in the same city stay apart.
 */
const Night = ({ stop }: { stop: PlannedStop }) => (
  <div class="flex h-full items-center gap-3">
    <span class="min-w-0 flex-1">
      <b class="block truncate font-[640]">
        {cvtCountryFlag(stop.countryId)} {stop.city}
      </b>
      <span class="small line-clamp-2">
        {stop.venue} · Week {stop.scheduledWeek} · {formatNumber(stop.maxCapacity)} open seats
      </span>
    </span>
    <button
      type="button"
      aria-label={`Remove ${stop.city}`}
      class="finger small text-violet-light"
      onClick={() => dropNight(stop.id)}
    >
      Remove
    </button>
  </div>
);

/**
 * The field for selling weeks has the bounds 1 and 8, but when it reports no number, 0 goes into
 * the plan. Code that reads saleWeeks from a draft must therefore be ready for 0 as well.
 */
const Selling = ({ plan: { ticketTiers, saleWeeks, autoRun } }: { plan: TourDraft }) => (
  <>
    <SectionTitle title="Ticket sections & selling" />
    <TicketSections sections={ticketTiers} />
    <div class="pt-3">
      <NumberField
        label="Selling weeks before first show"
        least={1}
        most={8}
        value={saleWeeks}
        onChange={(weeks) => changePlan({ saleWeeks: weeks ?? 0 })}
      />
    </div>
    <p class="small py-2">
      First selling week is a fan presale; subsequent weeks are public sale. Recorded receipts are held by the
      promoter until each show settles.
    </p>
    <div class="card py-1">
      <SheetRow
        value="Auto-perform due dates after weekly sales"
        trailing={
          <Switch
            label="Auto-perform due dates after weekly sales"
            isOn={autoRun}
            onChange={(isOn) => changePlan({ autoRun: isOn })}
          />
        }
      />
    </div>
  </>
);
