/*
 * Draws the list of a tour's dates with controls that grow with its length. The remembered filter
 * is first cut down to what this tour offers controls for, then `datesShown` picks and sorts the
 * dates, and these are split into a main list and, on short tours, a fold for what is over. Chips
 * and the search field write back to the same remembered filter, which this component reads
 * through `useLive`.
 */
import { open } from '../../../core/page';
import type { Tour } from '../../../core/record/tour';
import type { TourStop } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import { counted } from '../../../music/catalog/counted';
import { Chip } from '../../../ui/chip';
import { EmptyState } from '../../../ui/empty-state';
import { Fold } from '../../../ui/fold';
import { LongList } from '../../../ui/long-list';
import { Pill } from '../../../ui/pill';
import { SearchField } from '../../../ui/search-field';
import { SectionTitle } from '../../../ui/section-title';
import { useLive } from '../../../ui/use-live';
import { beginBatch } from '../booking/batch';
import { DatesLeftBehind } from '../dates-left-behind';
import { countryFlag, countryName } from '../venues/venue-catalogue';
import { DATE_ROW, DateRow } from './date-rows';
import { DATE_TABS, type DateFilter, dateFilter, datesShown, firstTab, isOver } from './dates-shown';

/** Up to this many dates, the list has no tabs, and up to `MANY`, no search. */
const FEW = 8;
const MANY = 24;

export function DatesPage({ tour: { schedule } }: { tour: Tour }) {
  const wish = useLive(dateFilter);
  // Builds on the remembered wish, not on the cut-down `filter`. So picking a tab on a tour of 10
  // dates keeps a country or search that only applies to a longer one.
  const change = (changed: Partial<DateFilter>) => dateFilter.set({ ...wish, ...changed });
  // Dates without a country add nothing, and duplicates collapse in order of first appearance: GB,
  // none, ES, GB gives GB, ES.
  const countries = [...new Set(schedule.flatMap(({ countryId }) => countryId ?? []))];
  // The limits themselves still count as short: 8 dates have no tabs and 9 do, 24 dates have no
  // search and 25 do.
  const isLong = schedule.length > FEW;
  const isVeryLong = schedule.length > MANY;
  // Filters from another tour only count if the player can see them.
  const filter: DateFilter = {
    tab: isLong ? (wish.tab ?? firstTab(schedule)) : 'all',
    country: isVeryLong && countries.includes(wish.country) ? wish.country : '',
    search: isVeryLong ? wish.search : '',
  };
  // On a short tour the filter is wide open here, so cancelled dates are found too.
  const found = datesShown(schedule, filter, state.week);
  // Without tabs, what is over folds away, so that the next night comes first.
  const over = isLong ? [] : found.filter((stop) => isOver(stop, state.week));
  // Compares by identity, which works because both lists hold the same stop objects. On a long
  // tour `over` is empty, so this is all of `found`.
  const shown = found.filter((stop) => !over.includes(stop));
  return (
    <>
      <DatesLeftBehind dates={schedule} />
      <SectionTitle title="Tour dates" aside={isLong && `${shown.length} of ${schedule.length}`} />
      <div class="flex flex-wrap gap-2 pb-3">
        <Pill icon="plus" onClick={() => open('tour-hall', { mode: 'active' })}>
          Add dates / countries
        </Pill>
        <Pill icon="route" onClick={buildRoute}>
          Build a route
        </Pill>
      </div>
      {isLong && (
        <div class="side-scroll">
          {DATE_TABS.map(([tab, name]) => (
            <Chip key={tab} isOn={tab === filter.tab} onClick={() => change({ tab })}>
              {name}
            </Chip>
          ))}
        </div>
      )}
      {isVeryLong && (
        <SearchField
          label="Find a show: city or venue"
          class="mt-2.5"
          value={filter.search}
          onInput={(search) => change({ search })}
        />
      )}
      {isVeryLong && countries.length > 1 && (
        <div class="side-scroll mt-2.5">
          <Chip isOn={!filter.country} onClick={() => change({ country: '' })}>
            All countries
          </Chip>
          {countries.map((country) => (
            <Chip key={country} isOn={country === filter.country} onClick={() => change({ country })}>
              {countryFlag(country)} {countryName(country)}
            </Chip>
          ))}
        </div>
      )}
      {found.length === 0 && <EmptyState icon="ticket" title="No shows match these filters." />}
      <Dates label="Tour dates" dates={shown} above={isVeryLong ? 600 : 300} />
      {over.length > 0 && (
        <Fold title={`${counted(over.length, 'night')} behind you`} isOpen={shown.length === 0}>
          {() => <Dates label="Nights behind you" dates={over} above={600} />}
        </Fold>
      )}
    </>
  );
}

interface DatesProps {
  dates: readonly TourStop[];
}

/**
 * Rows are keyed by the id of the stop, so a row keeps its identity when filters change its place.
 * The same id opens the sheet of the date.
 */
const Dates = ({ dates, label, above }: DatesProps & { label: string; above: number }) => (
  <LongList
    items={dates}
    rowHeight={DATE_ROW}
    grows={0.8}
    keyOf={({ id }) => id}
    label={label}
    above={above}
    row={(stop) => <DateRow stop={stop} onClick={() => open('tour-date', { id: stop.id })} />}
  />
);

/**
 * The batch is begun before the page opens, so that it exists by the time the route page is drawn.
 */
function buildRoute(): void {
  beginBatch('active');
  open('tour-route');
}
