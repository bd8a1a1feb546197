import { useRef } from 'preact/hooks';
import { state } from '../../core/state';
import { COUNTRY_DATA } from '../../data/countries';
import { sentence } from '../../i18n/sentence';
import { openSheet } from '../../shell/overlays/sheet';
import { EmptyState } from '../../ui/empty-state';
import { Figure } from '../../ui/figure';
import { Icon } from '../../ui/icon';
import { LongList } from '../../ui/long-list';
import { Pill } from '../../ui/pill';
import { PlainButton } from '../../ui/plain-button';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { RowFigure, SONG_ROWS, SongRow } from '../../ui/song-row';
import { useBackToTop } from '../../ui/use-back-to-top';
import { useLive } from '../../ui/use-live';
import css from './billboard.module.css';
import { askForCountry, askForWeek } from './chart-menu';
import { type Chart, isFastRiser, type Line, moveOf } from './line';
import { LineSheet } from './line-sheet';
import { MagazineHeader } from './magazine-header';
import { pageOf, type ShownChart, shownChart, turnToChart, WORLD_CHARTS } from './shown-chart';

const TABS: readonly (readonly [Chart, string])[] = [
  ['hot100', 'Songs'],
  ['top200', 'Albums'],
  ['artists', 'Artists'],
  ['country', 'Countries'],
];

export function ChartView() {
  const shown = useLive(shownChart);
  const { week, lines } = pageOf(shown);
  const { title, about } = headingOf(shown);
  const page = useRef<HTMLDivElement>(null);
  useBackToTop(page, shown);

  return (
    <div class={css.page}>
      <MagazineHeader>
        {shown.chart === 'country' ? (
          <Pill trailingIcon="chevron-down" onClick={askForCountry}>
            {COUNTRY_DATA[shown.country]?.flag} {shown.country}
          </Pill>
        ) : (
          <Pill trailingIcon="chevron-down" onClick={() => askForWeek(shown.chart)}>
            Week {week}
          </Pill>
        )}
      </MagazineHeader>
      <div ref={page} class="custom-scroll min-h-0 flex-1 px-edge">
        <h1 class="mt-3">
          <Figure size={46} class="fit-page">
            {title}
          </Figure>
        </h1>
        <Standing lines={lines} about={about} />
        <div class={css.tabs}>
          <SegmentedTabs
            label="Charts"
            tabs={TABS}
            current={shown.chart}
            onChange={(chart) => (chart === 'country' ? askForCountry() : turnToChart(chart))}
          />
        </div>
        {lines.length === 0 ? (
          <EmptyState icon="chart-line" title="No entries are available for this chart yet." />
        ) : (
          <LongList
            label={title}
            items={lines}
            {...SONG_ROWS}
            above={150}
            row={(line) => <Row line={line} chart={shown.chart} />}
          />
        )}
        <p class="label pt-6 text-center">END OF CHART · WEEK {week}</p>
      </div>
      <FindMe key={`${title} ${week}`} lines={lines} page={page} />
    </div>
  );
}

function headingOf(shown: ShownChart): { title: string; about: string } {
  if (shown.chart !== 'country') return WORLD_CHARTS[shown.chart];
  const title = COUNTRY_DATA[shown.country]?.name ?? shown.country;
  return {
    title,
    about: shown.country === state.country ? 'Top 50 songs · Your home market' : 'Top 50 songs',
  };
}

/** Explains the chart, or shows the player's best place on it. */
function Standing({ lines, about }: { lines: readonly Line[]; about: string }) {
  const mine = lines.find(({ isMine }) => isMine);
  return mine ? (
    <p class="mt-2 font-[640] text-[13px] text-violet-pale">
      YOU ARE ON THIS CHART AT <b class="text-ink">#{mine.rank}</b>
    </p>
  ) : (
    <p class="mt-2 text-[14px] text-ink-2">{about}</p>
  );
}

function Row({ line, chart }: { line: Line; chart: Chart }) {
  const { title, by, picture, isMine, rank } = line;
  return (
    <SongRow
      title={title}
      line={isMine && chart !== 'artists' ? 'You' : by}
      cover={picture}
      isArtist={chart === 'artists'}
      rank={rank}
      // The charts of countries don't know the week before.
      move={chart === 'country' ? null : moveOf(line)}
      isMine={isMine}
      onClick={() => openSheet(sentence`#${rank} this week`, LineSheet, { line, chart })}
      trailing={
        chart === 'country' ? <RowFigure figure={line.figure.amount} unit="streams" /> : <Past line={line} />
      }
    />
  );
}

const Past = ({ line }: { line: Line }) => (
  <span class="block text-small leading-[1.3]">
    {isFastRiser(line) && <Icon name="star" label="Fast riser" class="mr-1 text-[10px] text-up" />}
    {line.weeks} {line.weeks === 1 ? 'week' : 'weeks'}
    <span class="block font-[540] text-ink-3">peak {line.peak}</span>
  </span>
);

/** Scrolls to the player's first row, then to the next one. */
function FindMe({ lines, page }: { lines: readonly Line[]; page: { current: HTMLDivElement | null } }) {
  const found = useRef(0);
  const mine = lines.flatMap(({ isMine }, place) => (isMine ? [place] : []));
  if (mine.length === 0) return null;

  const find = () => {
    const list = page.current?.querySelector('ul');
    if (!page.current || !list) return;
    const place = mine[found.current++ % mine.length]!;
    // The text size changes the height of rows, so measure it.
    const row = list.offsetHeight / lines.length;
    const toList = list.getBoundingClientRect().top - page.current.getBoundingClientRect().top;
    const toMiddle = (page.current.clientHeight - row) / 2;
    page.current.scrollBy({ top: toList + place * row - toMiddle, behavior: 'smooth' });
  };
  return (
    <div class={css.dock}>
      <PlainButton icon="location-crosshairs" onClick={find}>
        FIND ME{mine.length > 1 && ` · ${mine.length}`}
      </PlainButton>
    </div>
  );
}
