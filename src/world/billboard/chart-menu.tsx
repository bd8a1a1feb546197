/*
 * Fills the sheets from which the player picks another chart, a country or an earlier week. The
 * menu builds its entries from the chart on show, filters them by the search text, and closes
 * itself before it runs the chosen one. Most entries open a page, while the list of saved weeks
 * changes `shownChart` directly. Country charts are treated apart, since they offer no earlier
 * weeks.
 */
import { useState } from 'preact/hooks';
import { open } from '../../core/page';
import { CHART_WEEKS } from '../../core/record/slim-copy';
import { state } from '../../core/state';
import { asSearched } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { closeBottomSheet, openSheet } from '../../shell/overlays/sheet';
import { SearchField } from '../../ui/search-field';
import { SheetRow } from '../../ui/sheet-row';
import { openCountryPicker } from '../home-country/country-picker';
import type { WorldChart } from './line';
import { savedWeeks, shownChart, WORLD_CHARTS } from './shown-chart';

/**
 * `open` here is the entry's own action, which takes no arguments. Inside these actions, a call of
 * `open` with a page name is the imported function.
 */
interface Entry {
  name: string;
  icon: string;
  open: () => void;
}

/**
 * Reads the shown chart on every call, so the entries fit the chart that is on show when the menu
 * is drawn.
 */
function entries(): [heading: string, entries: Entry[]][] {
  const { chart } = shownChart.value;
  // The order matters: for a country chart only the first of these entries is kept.
  const career = [
    { name: 'My chart history', icon: 'chart-line', open: () => open('openPlayerHistory') },
    {
      name: 'Saved chart weeks',
      icon: 'calendar-days',
      // The check narrows the type, because `askForWeek` doesn't take 'country'. The entry isn't
      // listed for country charts anyway.
      open: () => chart !== 'country' && askForWeek(chart),
    },
  ];
  return [
    [
      'TOP CHARTS',
      [
        { name: 'Tally Hot 100', icon: 'music', open: () => open('openChartView', { chart: 'hot100' }) },
        {
          name: 'Tally 200',
          icon: 'compact-disc',
          open: () => open('openChartView', { chart: 'top200' }),
        },
        {
          name: 'Tally Artist 100',
          icon: 'user',
          open: () => open('openChartView', { chart: 'artists' }),
        },
      ],
    ],
    ['HITS OF THE WORLD', [{ name: 'Country charts', icon: 'globe', open: askForCountry }]],
    // Country charts aren't stored, so they have no history.
    ['YOUR CAREER', chart === 'country' ? career.slice(0, 1) : career],
  ];
}

export function ChartMenu() {
  const [query, search] = useState('');
  // Every string contains the empty one, so an empty search, or one of spaces alone, keeps all
  // entries. Headings stay even if nothing below them matches, and the exit row isn't filtered.
  const wanted = query.trim().toLowerCase();
  // Closing comes first, because an entry such as 'Saved chart weeks' opens a sheet of its own,
  // which a later close would take away again.
  const choose = (entry: Entry) => () => {
    closeBottomSheet();
    entry.open();
  };
  return (
    <>
      <SearchField label="Search charts" value={query} onInput={search} />
      {entries().map(([heading, entries]) => (
        <section key={heading} class="mt-3">
          <h3 class="label">{heading}</h3>
          {entries
            .filter(({ name }) => asSearched(name).toLowerCase().includes(wanted))
            .map((entry) => (
              <SheetRow
                key={entry.name}
                icon={entry.icon}
                value={entry.name}
                chevron
                onClick={choose(entry)}
              />
            ))}
        </section>
      ))}
      <SheetRow
        icon="arrow-right-from-bracket"
        value="Exit charts"
        onClick={choose({ name: '', icon: '', open: () => open('world') })}
      />
    </>
  );
}

export function askForCountry(): void {
  // The picker gets a current country only while a country chart is on show; a world chart has
  // none to pass on.
  const shown = shownChart.value;
  openCountryPicker(
    'Country charts',
    shown.chart === 'country' ? shown.country : undefined,
    (country) => open('openRegionalChart', { country }),
    (code) => (code === state.country ? 'Top 50 songs · YOUR HOME MARKET' : 'Top 50 songs'),
  );
}

/**
 * Takes world charts only, as the title is looked up in `WORLD_CHARTS`.
 */
export function askForWeek(chart: WorldChart): void {
  openSheet(`${WORLD_CHARTS[chart].title} weeks`, SavedWeeks, { chart });
}

/** The past weeks of a chart that are still stored. */
function SavedWeeks({ chart }: { chart: WorldChart }) {
  const weeks = savedWeeks(chart);
  // Sets the chart together with the week, so the page turns to the past week of the chart this
  // list was opened for, without a new page being opened.
  const choose = (week: number) => () => {
    closeBottomSheet();
    shownChart.set({ chart, week });
  };
  // Above `CHART_WEEKS` the notice takes the place of the count, because some of the listed weeks
  // will be gone after closing the game. At exactly that number nothing is lost and the count is
  // shown. An empty list shows both a count of 0 and the message.
  return (
    <>
      {weeks.length > CHART_WEEKS ? (
        <p class="small">{sentence`When you close the game, only the last ${CHART_WEEKS} weeks are kept.`}</p>
      ) : (
        <p class="label">{weeks.length} SAVED</p>
      )}
      {weeks.length === 0 && <p class="py-6 text-center text-ink-2">No saved chart weeks yet.</p>}
      <div>
        {weeks.map(({ week, rows }) => {
          // Finds the first of the player's entries only. If several of their songs were on the
          // chart that week, the others aren't mentioned.
          const mine = rows.find(({ isPlayer }) => isPlayer);
          return (
            <SheetRow
              key={week}
              value={`Week ${week}`}
              line={sentence`${rows.length} chart entries`}
              trailing={
                mine ? (
                  <span class="text-violet-pale">YOU · #{mine.rank}</span>
                ) : (
                  <span class="small text-ink-3">NO PLAYER ENTRY</span>
                )
              }
              onClick={choose(week)}
            />
          );
        })}
      </div>
    </>
  );
}
