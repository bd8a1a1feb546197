import { isEnergyUnlimited } from '../../../core/energy';
import { formatMoney, formatNumber } from '../../../core/format';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { TOUR_TRANSPORT } from '../../../data/tours';
import { inLanguage, inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { counted } from '../../../music/catalog/counted';
import { confirmSheet } from '../../../shell/overlays/question';
import { openSheet } from '../../../shell/overlays/sheet';
import { ActionTiles } from '../../../ui/action-tiles';
import { EmptyState } from '../../../ui/empty-state';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { SectionTitle } from '../../../ui/section-title';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { SheetRow } from '../../../ui/sheet-row';
import { beginBatch } from '../booking/batch';
import { dropNight } from '../booking/book-night';
import { TOUR_REACHES } from '../draft/choices.data';
import { changePlan, type TourDraft } from '../draft/draft';
import { getTourShowEnergyCost, moraleLost } from '../equipment';
import { MerchRows } from '../merch-rows';
import type { PlannedStop } from '../route/planned-stop';
import { route } from '../route/route';
import { showDate } from '../route/tour-date';
import { openRoute } from '../route-sheet';
import { countryFlag } from '../venues/venue-catalogue';
import { setSaleWeeks } from './begin';
import { averagePrice, TicketSheet } from './ticket-sheet';

/** The step for dates and ticket prices. */
export function RouteStep({ plan }: { plan: TourDraft }) {
  const { stops, reach, transport } = plan;
  const build = () => {
    beginBatch('draft');
    open('tour-route');
  };
  return (
    <>
      <SegmentedTabs
        label="Reach"
        tabs={TOUR_REACHES}
        current={reach}
        onChange={(next) => changePlan({ reach: next })}
      />
      <SectionTitle
        title={counted(stops.length, 'booked night')}
        aside={
          stops.length > 1 && (
            <button type="button" class="finger text-violet-light" onClick={clearRoute}>
              {inSense('Clear', 'remove')}
            </button>
          )
        }
      />
      <Nights stops={stops} />
      <div class="pt-2">
        <ActionTiles
          actions={[
            {
              icon: 'location-dot',
              name: 'Add a night',
              line: 'Choose the venue yourself',
              run: () => open('tour-hall', { mode: 'draft' }),
            },
            { icon: 'route', name: 'Build a route', line: '10 to 100 shows at once', run: build },
          ]}
        />
      </div>
      <Selling plan={plan} />
      <SectionTitle title="On the way" aside="per night" />
      <div class="grid grid-cols-2 gap-2">
        {TOUR_TRANSPORT.map(({ id, name, cost }) => (
          <button
            key={id}
            type="button"
            aria-pressed={id === transport}
            class="choice-card"
            onClick={() => changePlan({ transport: id })}
          >
            <b class="leading-tight font-[680]">{name}</b>
            <span class="small mt-auto pt-1.5">
              {cost > 0 ? formatMoney(cost) : 'Free'} ·{' '}
              {sentence`−${moraleLost({ setup: { transport: id } })} morale`}
              {!isEnergyUnlimited() && ' · '}
              {!isEnergyUnlimited() && (
                <span class="whitespace-nowrap">
                  <Icon name="bolt" class="text-gold" /> {getTourShowEnergyCost({ setup: { transport: id } })}
                </span>
              )}
            </span>
          </button>
        ))}
      </div>
      {stops.length > 1 && (
        <div class="card mt-2 py-1">
          <SheetRow
            icon="route"
            value="Route planner"
            line="What it costs to get from night to night"
            chevron
            onClick={openRoute}
          />
        </div>
      )}
      <SectionTitle title="Tour merchandise" />
      <MerchRows
        chosen={plan.merchItemIds}
        onChange={(merchItemIds) => changePlan({ merchItemIds })}
        returnTo={() => open('tour-planner')}
      />
    </>
  );
}

/** Asks before more dates than this are removed. */
const EASILY_BUILT = 5;

function clearRoute(): void {
  const clear = () => changePlan({ stops: [] });
  const { length = 0 } = state.tourDraft?.stops ?? [];
  if (length <= EASILY_BUILT) clear();
  else
    confirmSheet(`This removes all ${length} nights from your plan.`, clear, { yesLabel: 'Clear the route' });
}

/** The shows by week. */
function Nights({ stops }: Pick<TourDraft, 'stops'>) {
  if (stops.length === 0) return <EmptyState icon="map-location-dot" title="No nights yet" />;
  return (
    <LongList
      items={route(stops)}
      rowHeight={60}
      keyOf={({ stop }) => stop.id}
      label="Booked nights"
      row={({ stop }) => <NightRow stop={stop} />}
    />
  );
}

function NightRow({ stop }: { stop: PlannedStop }) {
  const { top, day } = showDate(stop);
  const { id, city, countryId, venue, maxCapacity } = stop;
  return (
    <div class="flex h-full items-center gap-3">
      <span class="bar-text w-12 shrink-0 rounded-[10px] bg-riser py-1.5 text-center leading-tight">
        <span class="block text-[10px] font-[700] text-violet-light">{top}</span>
        <b class="block text-[13px]">{day}</b>
      </span>
      <span class="min-w-0 flex-1">
        <b class="block truncate font-[640]">
          <span class="sign">{countryFlag(countryId)}</span> {city}
        </b>
        <span class="small block truncate">
          {formatNumber(maxCapacity)} seats · {venue}
        </span>
      </span>
      <button
        type="button"
        aria-label={`Remove ${city}`}
        class="-mr-2 -ml-1 grid size-11 shrink-0 place-items-center text-ink-3 active:text-ink"
        onClick={() => dropNight(id)}
      >
        <Icon name="xmark" />
      </button>
    </div>
  );
}

function Selling({ plan }: { plan: TourDraft }) {
  const { saleWeeks, ticketTiers } = plan;
  const enabled = ticketTiers.filter((section) => section.enabled);
  return (
    <>
      <SectionTitle title="Tickets" />
      <div class="card py-1">
        <SheetRow
          icon="ticket"
          value={`$${averagePrice(ticketTiers)} on average`}
          line={enabled.map(({ name, price }) => `${inLanguage(name)} $${price}`).join(' · ')}
          chevron
          onClick={() => openSheet('Ticket sections', TicketSheet)}
        />
        <SheetRow
          icon="calendar"
          value="Selling weeks before first show"
          line="The first week is a fan presale. After that, anyone can buy."
          trailing={
            <span class="flex items-center gap-1">
              <SmallStep name="Fewer selling weeks" icon="minus" isOff={saleWeeks <= 1} by={-1} plan={plan} />
              <b class="figure w-6 text-center text-[17px]">{saleWeeks}</b>
              <SmallStep name="More selling weeks" icon="plus" isOff={saleWeeks >= 8} by={1} plan={plan} />
            </span>
          }
        />
      </div>
    </>
  );
}

interface SmallStepProps {
  name: string;
  icon: string;
  isOff: boolean;
  by: number;
  plan: TourDraft;
}

const SmallStep = ({ name, icon, isOff, by, plan }: SmallStepProps) => (
  <button
    type="button"
    aria-label={name}
    disabled={isOff}
    class="finger grid size-8 place-items-center rounded-full bg-riser text-[12px] disabled:opacity-35"
    onClick={() => setSaleWeeks(plan.saleWeeks + by)}
  >
    <Icon name={icon} />
  </button>
);
