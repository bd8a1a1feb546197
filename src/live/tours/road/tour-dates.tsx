/*
 * Lists the dates of a tour and lets the player narrow them by tab, country and text. The choices
 * live in the shared dateFilter, not in the component, so each control writes there and the list
 * is worked out again from the schedule, the filter and the current week. A notice about overdue
 * dates stands above the list and looks at the whole schedule, so no filter can hide it.
 */
import type { Tour } from '../../../core/record/tour';
import { isPending, type TourStop } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import { cvtCountryFlag } from '../../../data/countries';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { Chip } from '../../../ui/chip';
import { EmptyState } from '../../../ui/empty-state';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { SearchField } from '../../../ui/search-field';
import { SectionTitle } from '../../../ui/section-title';
import { SelectField } from '../../../ui/select-field';
import { useLive } from '../../../ui/use-live';
import { countryName } from '../venues/venue-catalogue';
import { openDate } from './date/date-sheet';
import { DATE_ROW, DateRow } from './date-rows';
import { DATE_TABS, type DateFilter, dateFilter, datesShown } from './dates-shown';

/** The dates of the tour, with tabs, a country and a search. */
export function TourDates({ tour: { schedule } }: { tour: Tour }) {
  const filter = useLive(dateFilter);
  // Merges one changed field into the current filter, so choosing a country keeps the tab and the
  // search text.
  const change = (changed: Partial<DateFilter>) => dateFilter.set({ ...filter, ...changed });
  // Offers each country of the schedule once, in the order of its first date. Stops without a
  // country are skipped here. The empty code in front of the options stands for all countries.
  const countries = [...new Set(schedule.flatMap(({ countryId }) => countryId ?? []))];
  // Taken from the full schedule each time, so loosening a filter brings dates back.
  const shown = datesShown(schedule, filter, state.week);
  return (
    <>
      <div class="side-scroll pt-4">
        {DATE_TABS.map(([tab, name]) => (
          <Chip key={tab} isOn={tab === filter.tab} onClick={() => change({ tab })}>
            {inSense(name, 'dates')}
          </Chip>
        ))}
      </div>
      <div class="flex items-start gap-3 pt-2">
        <SelectField
          label={inSense('Country', 'nation')}
          options={[
            ['', 'All countries'],
            ...countries.map((code) => [code, `${cvtCountryFlag(code)} ${countryName(code)}`] as const),
          ]}
          value={filter.country}
          onChange={(country) => change({ country })}
        />
        <div class="min-w-0 flex-1">
          <span class="small">Find a show</span>
          <SearchField
            label="City or venue"
            class="mt-1.5"
            value={filter.search}
            onInput={(search) => change({ search })}
          />
        </div>
      </div>
      <DatesLeftBehind dates={schedule} />
      <SectionTitle title="TOUR DATES" />
      {shown.length === 0 && <EmptyState icon="ticket" title="No shows match these filters." />}
      <LongList
        items={shown}
        rowHeight={DATE_ROW}
        grows={0.8}
        keyOf={({ id }) => id}
        label="Tour dates"
        above={500}
        row={(stop) => <DateRow stop={stop} onClick={() => openDate(stop.id)} />}
      />
    </>
  );
}

/** Says that dates wait whose week has gone by, as after a time in prison. */
function DatesLeftBehind({ dates }: { dates: readonly TourStop[] }) {
  // A date is late when it is still pending and its week is over. In week 12, a date from week 11
  // counts and one from week 12 does not. Stops with week 0 are left out, as they would otherwise
  // seem overdue from the start.
  const late = dates.filter(
    (stop) => isPending(stop) && stop.scheduledWeek > 0 && stop.scheduledWeek < state.week,
  );
  if (late.length === 0) return null;
  return (
    <p class="card my-3 flex items-center gap-3 text-[14px]">
      <Icon name="clock-rotate-left" class="text-gold" />
      <span class="min-w-0">
        <b>{late.length === 1 ? '1 date waited for you.' : sentence`${late.length} dates waited for you.`}</b>{' '}
        The tickets are still good, and you can play two shows a week.
      </span>
    </p>
  );
}
