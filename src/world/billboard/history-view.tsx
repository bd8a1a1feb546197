import { getPlayerPlatformAvatar } from '../../core/player-profile';
import { state } from '../../core/state';
import { inLanguage } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { openSheet } from '../../shell/overlays/sheet';
import { Avatar } from '../../ui/avatar';
import { Cover } from '../../ui/cover';
import { EmptyState } from '../../ui/empty-state';
import { FigureTile } from '../../ui/figure-tile';
import { LongList } from '../../ui/long-list';
import { RowText } from '../../ui/row-text';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { useLive } from '../../ui/use-live';
import css from './billboard.module.css';
import { ChartRun } from './chart-run';
import type { WorldChart } from './line';
import { OpenWork } from './line-sheet';
import { MagazineHeader } from './magazine-header';
import { type ChartCareer, chartCareers, peakWeek, shownHistory } from './my-history';
import { WORLD_CHARTS } from './shown-chart';

const TABS: readonly (readonly [WorldChart, string])[] = [
  ['hot100', 'Songs'],
  ['top200', 'Albums'],
  ['artists', 'Artist'],
];
const ENTRIES: Readonly<Record<WorldChart, string>> = {
  hot100: 'SONGS',
  top200: 'TITLES',
  artists: 'ARTISTS',
};
const HEADS = ['Debut\nweek', 'Peak\npos.', 'Peak\nweek', 'Weeks\non chart'];

/** The chart history of all the player's releases. */
export function HistoryView() {
  const chart = useLive(shownHistory);
  const careers = chartCareers(chart);
  const upTo = (rank: number) => careers.filter(({ peak }) => peak > 0 && peak <= rank).length;
  return (
    <div class={css.page}>
      <MagazineHeader />
      <div class="custom-scroll min-h-0 flex-1 px-edge">
        <div class="mt-3 flex items-center gap-4">
          <div class="min-w-0 flex-1">
            <p class="label">{WORLD_CHARTS[chart].name}</p>
            <h1 dir="auto" class="figure mt-1.5 line-clamp-2 break-words text-[32px] leading-[1.05]">
              {state.name || 'YOUR ARTIST'}
            </h1>
          </div>
          <Avatar name={state.name || 'Your artist'} picture={getPlayerPlatformAvatar()} size={72} />
        </div>
        {careers.length > 0 && (
          <div class="mt-4 grid grid-cols-3 gap-2">
            <FigureTile label="NO. 1 HITS" figure={upTo(1)} />
            <FigureTile label="TOP 10 HITS" figure={upTo(10)} />
            <FigureTile label={ENTRIES[chart]} figure={careers.length} />
          </div>
        )}
        <div class={css.tabs}>
          <SegmentedTabs label="History" tabs={TABS} current={chart} onChange={shownHistory.set} />
        </div>
        {careers.length === 0 ? (
          <EmptyState icon="chart-line" title="No entries on this chart yet.">
            Once a release makes this chart, you'll find its weeks here.
          </EmptyState>
        ) : (
          <>
            <div
              aria-hidden="true"
              class={`label bar-text ml-[58px] items-end hyphens-auto whitespace-pre-line break-words pb-1 text-[11px] tracking-normal ${css.cells}`}
            >
              {HEADS.map((head) => (
                <span key={head}>{head}</span>
              ))}
            </div>
            <LongList
              label="Chart history"
              items={careers}
              rowHeight={72}
              above={150}
              keyOf={({ id }) => id}
              row={(career) => <Row career={career} chart={chart} />}
            />
          </>
        )}
      </div>
    </div>
  );
}

function Row({ career, chart }: { career: ChartCareer; chart: WorldChart }) {
  const { title, picture, peak, weeks, run } = career;
  const cells = [weekOf(run[0]?.week), peak || '—', weekOf(peakWeek(career)), weeks];
  return (
    <div class="song-row h-full">
      {chart === 'artists' ? (
        <Avatar name={title} picture={picture} size={46} />
      ) : (
        <Cover src={picture} size={46} />
      )}
      <RowText onClick={() => openSheet('Chart history', CareerSheet, { career, chart })}>
        <span dir="auto" class="block truncate font-[640]">
          {title}
        </span>
        <span
          role="img"
          aria-label={cells.map((cell, place) => `${inLanguage(HEADS[place]!)} ${cell}`).join(', ')}
          class={`bar-text mt-0.5 text-[13px] text-ink-2 ${css.cells}`}
        >
          {cells.map((cell, place) => (
            <span
              key={HEADS[place]}
              class={place === 1 ? `font-bold ${peak === 1 ? 'text-gold' : 'text-ink'}` : ''}
            >
              {cell}
            </span>
          ))}
        </span>
      </RowText>
    </div>
  );
}

const weekOf = (week: number | undefined): string => (week ? String(week) : '—');

function CareerSheet({ career, chart }: { career: ChartCareer; chart: WorldChart }) {
  const { id, title, peak, weeks, run } = career;
  return (
    <>
      <h3 dir="auto" class="title break-words text-[18px]">
        {title}
      </h3>
      <p class="small">
        {peak ? sentence`Peaked at #${peak}` : 'Peak not recorded'} · {weeks} {weeks === 1 ? 'week' : 'weeks'}{' '}
        on chart
      </p>
      <ChartRun points={run} size={chart === 'top200' ? 200 : 100} />
      {chart !== 'artists' && <OpenWork id={String(id)} isAlbum={chart === 'top200'} />}
    </>
  );
}
