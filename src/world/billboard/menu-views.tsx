/*
 * Holds the pages around the charts: the menu, the saved weeks of the current chart and the list
 * of countries. They share their choice with the chart page through shownChart. The weeks page
 * writes to it directly, and the menu and the country list open screens by name with the chart or
 * country as a prop. askForCountry and askForWeek are also used by the chart page, so the rule
 * about when weeks can be asked for stands in one place.
 */
import { useState } from 'preact/hooks';
import { searchedBy } from '../../common/search';
import { open } from '../../core/page';
import { CHART_WEEKS } from '../../core/record/slim-copy';
import { state } from '../../core/state';
import { inBothLanguages } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { goBack } from '../../shell/router/path';
import { switchView } from '../../shell/router/switch-view';
import { Icon } from '../../ui/icon';
import { RowText } from '../../ui/row-text';
import { SearchField } from '../../ui/search-field';
import { SheetRow } from '../../ui/sheet-row';
import { findCountries } from '../home-country/home-country';
import css from './billboard.module.css';
import { MagazineHeader } from './magazine-header';
import { savedWeeks, shownChart, WORLD_CHARTS } from './shown-chart';

interface Entry {
  /**
   * Serves as the label, as the key in its section and as the text that the search looks through.
   */
  name: string;
  icon: string;
  open: () => void;
}

export const askForCountry = (): void => switchView('chart-countries');

/** Country charts aren't stored, so they have no earlier weeks. */
export function askForWeek(): void {
  if (shownChart.value.chart !== 'country') switchView('chart-weeks');
}

function entries(): [heading: string, entries: Entry[]][] {
  // The history has to stay first, because the country case below keeps the first entry alone.
  const career = [
    { name: 'My chart history', icon: 'chart-line', open: () => open('openPlayerHistory') },
    { name: 'Saved chart weeks', icon: 'calendar-days', open: askForWeek },
  ];
  // Built anew on each call, since the last section depends on the current chart. While a country
  // is shown, the saved weeks are left out, as askForWeek would do nothing then.
  return [
    [
      'TOP CHARTS',
      [
        { name: 'Tally Hot 100', icon: 'music', open: () => open('openChartView', { chart: 'hot100' }) },
        { name: 'Tally 200', icon: 'compact-disc', open: () => open('openChartView', { chart: 'top200' }) },
        { name: 'Tally Artist 100', icon: 'user', open: () => open('openChartView', { chart: 'artists' }) },
      ],
    ],
    ['HITS OF THE WORLD', [{ name: 'Country charts', icon: 'globe', open: askForCountry }]],
    ['YOUR CAREER', shownChart.value.chart === 'country' ? career.slice(0, 1) : career],
  ];
}

export function ChartMenu() {
  const [query, search] = useState('');
  // Turns the query into a test that is run on each name in both languages, so an entry can be
  // found by either. Just the entries are filtered: a heading stays even if nothing below it
  // matches.
  const finds = searchedBy(query);
  // Inside the maps, entries and open are the section's list and the entry's own action. They hide
  // the function and the import of the same names.
  return (
    <div class={`${css.page} ${css.black}`}>
      <MagazineHeader onClose={goBack} />
      <div class="custom-scroll min-h-0 flex-1 px-edge pb-6">
        <h1 class="sr-only">Chart menu</h1>
        <SearchField label="Search charts" value={query} onInput={search} />
        {entries().map(([heading, entries]) => (
          <section key={heading} class="mt-5">
            <h2 class="label">{heading}</h2>
            {entries
              .filter(({ name }) => finds(inBothLanguages(name)))
              .map(({ name, icon, open }) => (
                <SheetRow key={name} icon={icon} value={name} chevron onClick={open} />
              ))}
          </section>
        ))}
      </div>
    </div>
  );
}

/** `close` is the label of the arrow. */
const PaperHeader = ({ title, line, close }: { title: string; line: string; close: string }) => (
  <header class="bar-text flex min-h-16 items-center gap-1 px-edge pt-[max(env(safe-area-inset-top),12px)] pb-2">
    <button type="button" aria-label={close} class="-ml-3 grid size-11 place-items-center" onClick={goBack}>
      <Icon name="arrow-left" class="text-[18px]" />
    </button>
    <h1 class="title min-w-0 flex-1 text-[20px]">{title}</h1>
    <span class="label">{line}</span>
  </header>
);

/** The past weeks of a chart that are still stored. */
export function ChartWeeks() {
  const { chart } = shownChart.value;
  // Also narrows the type: savedWeeks and WORLD_CHARTS are for worldwide charts.
  if (chart === 'country') return null;
  const weeks = savedWeeks(chart);
  // Takes the week now and returns the handler for the tap, so each row remembers its own week.
  const choose = (week: number) => () => {
    // Chart and week are set together and before the switch, so the chart page never draws this
    // chart with a week chosen earlier.
    shownChart.set({ chart, week });
    switchView('chart-detail');
  };
  return (
    <div data-theme="light" class={`on-paper ${css.white}`}>
      <PaperHeader
        title={sentence`${WORLD_CHARTS[chart].title.toUpperCase()} WEEKS`}
        line={`${weeks.length} SAVED`}
        close="Close weeks"
      />
      <div class="custom-scroll min-h-0 flex-1 px-edge pb-6">
        {weeks.length > CHART_WEEKS && (
          <p class="small">{sentence`When you close the game, only the last ${CHART_WEEKS} weeks are kept.`}</p>
        )}
        {weeks.length === 0 && <p class="py-6 text-center text-ink-2">No saved chart weeks yet.</p>}
        {weeks.map(({ week, rows }) => {
          // If the player has several entries in a week, the row names the first one in the stored
          // order.
          const mine = rows.find(({ isPlayer }) => isPlayer);
          // One entry has its own text, because the sentence with a number is worded in the
          // plural.
          return (
            <SheetRow
              key={week}
              value={`Week ${week}`}
              line={rows.length === 1 ? '1 chart entry' : sentence`${rows.length} chart entries`}
              trailing={
                mine ? (
                  <b class="text-up">YOU · #{mine.rank}</b>
                ) : (
                  <span class="small text-ink-3">NO PLAYER ENTRY</span>
                )
              }
              onClick={choose(week)}
            />
          );
        })}
      </div>
    </div>
  );
}

/**
 * Goes to findCountries and is also drawn in each row, so the search and the page work with the
 * same text.
 */
const lineOf = (code: string): string =>
  code === state.country ? 'Top 50 songs · YOUR HOME MARKET' : 'Top 50 songs';

export function ChartCountries() {
  const [query, search] = useState('');
  // The number of markets comes from a separate call that isn't given the query, so it stays the
  // same while the list below gets shorter. A country without a flag gets a globe, which keeps the
  // names aligned.
  return (
    <div data-theme="light" class={`on-paper ${css.white}`}>
      <PaperHeader
        title="COUNTRY CHARTS"
        line={`${findCountries('').length} MARKETS`}
        close="Close countries"
      />
      <div class="custom-scroll min-h-0 flex-1 px-edge pb-6">
        <SearchField label="Find a country" value={query} onInput={search} />
        <ul class="mt-2">
          {findCountries(query, lineOf).map(({ code, name, flag }) => (
            <li key={code} class="relative flex min-h-14 items-center gap-3.5 border-line border-b">
              <span class="sign w-7 text-center text-[24px] leading-none">{flag || '🌐'}</span>
              <RowText onClick={() => open('openRegionalChart', { country: code })}>
                <span class="block font-[640]">{name}</span>
                <span class="small block">{lineOf(code)}</span>
              </RowText>
            </li>
          ))}
        </ul>
      </div>
    </div>
  );
}
