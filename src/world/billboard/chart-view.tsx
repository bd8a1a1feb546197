/*
 * Draws the chart held in shownChart as a magazine page. pageOf turns that choice into a week and
 * its lines, which feed the rows, the marker for the player and the closing label. Tabs and pill
 * keep no choice of their own: they call turnToChart or lead to the pages for weeks and countries,
 * and the new choice arrives through useLive. The one thing this page remembers itself is which
 * row is open.
 */
import { useEffect, useRef, useState } from 'preact/hooks';
import { showToast } from '../../core/page';
import { state } from '../../core/state';
import { COUNTRY_DATA } from '../../data/countries';
import { nextFrame } from '../../platform/frames';
import { EmptyState } from '../../ui/empty-state';
import { leadTo } from '../../ui/focus';
import { Growing } from '../../ui/growing';
import { Pill } from '../../ui/pill';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { useBackToTop } from '../../ui/use-back-to-top';
import { useLive } from '../../ui/use-live';
import css from './billboard.module.css';
import { ChartRow } from './chart-row';
import type { Chart } from './line';
import { MagazineHeader } from './magazine-header';
import { askForCountry, askForWeek } from './menu-views';
import { pageOf, type ShownChart, shownChart, turnToChart, WORLD_CHARTS } from './shown-chart';

/**
 * The last tab is special: a country chart needs a country code, which a tab can't give, so
 * picking it leads to the list of countries and leaves the current chart as it is.
 */
const TABS: readonly (readonly [Chart, string])[] = [
  ['hot100', 'Songs'],
  ['top200', 'Albums'],
  ['artists', 'Artists'],
  ['country', 'Countries'],
];

const ROWS_IN_VIEW = 7;

export function ChartView() {
  const shown = useLive(shownChart);
  const { week, lines } = pageOf(shown);
  const page = useRef<HTMLDivElement>(null);
  // Holds the place of the row in lines, not its id, so at most one row is open.
  const [openRow, setOpenRow] = useState<number | null>(null);
  useBackToTop(page, shown);
  // A place means another row once the chart or week changes. Without this, opening row 3 on one
  // chart would leave row 3 open on the next.
  useEffect(() => setOpenRow(null), [shown]);

  const mine = lines.find(({ isMine }) => isMine);
  const findMe = () => {
    // This may run many frames after the tap, since it calls itself again until the row is drawn.
    // It ends once the page is gone or another chart is chosen. Otherwise it would go on looking
    // for a row of the old chart.
    if (!page.current || shownChart.value !== shown) return;
    const row = page.current.querySelector<HTMLElement>('[data-mine]');
    if (row) {
      // The way there can only be measured if all rows have their real height.
      page.current.classList.add(css.whole!);
      leadTo(row);
    } else if (mine) {
      // A quick tap comes before the lower rows are drawn.
      nextFrame(findMe);
    } else {
      showToast('Not charted', 'You are not on this chart yet.', 'error');
    }
  };
  return (
    <div class={css.page}>
      <MagazineHeader>
        <Issue shown={shown} week={week} />
      </MagazineHeader>
      <div ref={page} class="custom-scroll min-h-0 flex-1 px-edge">
        <h1 class="sr-only">{titleOf(shown)}</h1>
        <div class="pt-2 pb-3">
          <SegmentedTabs
            label="Charts"
            tabs={TABS}
            current={shown.chart}
            onChange={(chart) => (chart === 'country' ? askForCountry() : turnToChart(chart))}
          />
        </div>
        {mine && (
          <div class={css.marker}>
            <span class="min-w-0 flex-1">
              YOU ARE ON THIS CHART AT <b class="text-ink">#{mine.rank}</b>
            </span>
            <button type="button" class={css.findMe} onClick={findMe}>
              FIND ME
            </button>
          </div>
        )}
        {lines.length === 0 ? (
          <EmptyState icon="chart-line" title="No entries are available for this chart yet." />
        ) : (
          <ol aria-label={titleOf(shown)}>
            <Growing onePhone={ROWS_IN_VIEW}>
              {lines.map((line, place) => (
                <ChartRow
                  key={`${line.id} ${line.title}`}
                  line={line}
                  chart={shown.chart}
                  isOpen={openRow === place}
                  onToggle={() => setOpenRow(openRow === place ? null : place)}
                />
              ))}
            </Growing>
          </ol>
        )}
        <p class="label py-6 text-center">END OF CHART · WEEK {week}</p>
      </div>
    </div>
  );
}

const titleOf = (shown: ShownChart): string =>
  shown.chart === 'country'
    ? (COUNTRY_DATA[shown.country]?.name ?? shown.country)
    : WORLD_CHARTS[shown.chart].title;

/** Says which week or country is shown, and leads to the others. */
function Issue({ shown, week }: { shown: ShownChart; week: number }) {
  if (shown.chart !== 'country') {
    // A week of 0 counts as unknown, so the pill then shows the current week of the game.
    return (
      <Pill trailingIcon="chevron-down" onClick={askForWeek}>
        Week {week || state.week}
      </Pill>
    );
  }
  return (
    <Pill trailingIcon="chevron-down" onClick={askForCountry}>
      {COUNTRY_DATA[shown.country]?.flag} {shown.country}
    </Pill>
  );
}
