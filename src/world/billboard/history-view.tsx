/*
 * Shows how the player's releases did on one worldwide chart. shownHistory says which chart,
 * chartCareers delivers its careers sorted by best peak, and the tiles and rows are both worked
 * out from that one list. The list of charts and the open row are local state, which a new choice
 * of chart resets. A row opens to show its weekly run and, for songs and albums, a way to the work
 * itself.
 */
import { useState } from 'preact/hooks';
import { state } from '../../core/state';
import { inLanguage } from '../../i18n/in-language';
import { Avatar } from '../../ui/avatar';
import { EmptyState } from '../../ui/empty-state';
import { FigureTile } from '../../ui/figure-tile';
import { Growing } from '../../ui/growing';
import { Icon } from '../../ui/icon';
import { useLive } from '../../ui/use-live';
import css from './billboard.module.css';
import { OpenWork } from './chart-row';
import { ChartRun } from './chart-run';
import type { WorldChart } from './line';
import { MagazineHeader } from './magazine-header';
import { type ChartCareer, chartCareers, peakWeek, shownHistory } from './my-history';
import { WORLD_CHARTS } from './shown-chart';

const ENTRIES: Readonly<Record<WorldChart, string>> = {
  hot100: 'SONGS',
  top200: 'TITLES',
  artists: 'ARTISTS',
};
const ROWS_IN_VIEW = 5;
/**
 * The order must match the cells in Row, which also uses these texts as keys, so they have to
 * differ from each other. The line breaks show because the heading row keeps them with
 * whitespace-pre-line.
 */
const HEADS = ['DEBUT\nWEEK', 'PEAK\nPOS.', 'PEAK\nWEEK', 'WKS. ON\nCHART'];

/** The chart history of all the player's releases. */
export function HistoryView() {
  const chart = useLive(shownHistory);
  const [isChoosing, setChoosing] = useState(false);
  // Holds an id instead of a place, so the same release stays open if the order of the list
  // changes.
  const [openRow, setOpenRow] = useState<ChartCareer['id'] | null>(null);
  // Runs on every render, also when a row is merely opened, so the speed of this page depends on
  // the untilChange around chartCareers.
  const careers = chartCareers(chart);
  // Counts the releases that peaked at this rank or better. A peak of 0 means unknown and must not
  // pass as better than first place. With peaks of 1, 4, 12 and 0, upTo(1) is 1 and upTo(10) is 2,
  // while the tile between them counts all 4.
  const upTo = (rank: number) => careers.filter(({ peak }) => peak > 0 && peak <= rank).length;
  const choose = (next: WorldChart) => {
    shownHistory.set(next);
    setChoosing(false);
    // Songs and albums both have numeric ids, so an id left over from the old chart could open an
    // unrelated row on the new one.
    setOpenRow(null);
  };
  // Shared by the link at the top and the selector below the tiles, which open and close the same
  // list.
  const toggle = () => setChoosing(!isChoosing);
  return (
    <div class={css.page}>
      <MagazineHeader />
      <div class="custom-scroll min-h-0 flex-1 px-edge pb-6">
        <button type="button" class="label min-h-11 active:text-ink" onClick={toggle}>
          ALL CHARTS
        </button>
        <div class="flex items-center gap-4">
          <div class="min-w-0 flex-1">
            <h1 dir="auto" class="figure line-clamp-2 break-words text-[34px] leading-[1.05]">
              {state.name || 'YOUR ARTIST'}
            </h1>
            <p class="label mt-1.5">{WORLD_CHARTS[chart].name}</p>
          </div>
          <Avatar name={monogramOf(state.name)} picture={state.profilePic || state.avatar} size={84} />
        </div>
        <div class="mt-4 grid grid-cols-3 gap-2">
          <FigureTile label="NO. 1 HITS" figure={upTo(1)} />
          <FigureTile label={ENTRIES[chart]} figure={careers.length} />
          <FigureTile label="TOP 10 HITS" figure={upTo(10)} />
        </div>
        <button type="button" aria-expanded={isChoosing} class={css.selector} onClick={toggle}>
          {WORLD_CHARTS[chart].name}
          <Icon name="chevron-down" class="text-small" />
        </button>
        {isChoosing && (
          <ul class="card py-1">
            {(['hot100', 'top200', 'artists'] as const).map((each) => (
              <li key={each} class="border-line border-b last:border-0">
                <button
                  type="button"
                  class="min-h-12 w-full text-left font-[680]"
                  onClick={() => choose(each)}
                >
                  {WORLD_CHARTS[each].name}
                </button>
              </li>
            ))}
          </ul>
        )}
        <div class={`label bar-text whitespace-pre-line py-2 text-[11px] tracking-normal ${css.cells}`}>
          {HEADS.map((head) => (
            <span key={head}>{head}</span>
          ))}
        </div>
        {careers.length === 0 ? (
          <EmptyState icon="chart-line" title="No entries on this chart yet." />
        ) : (
          <ol aria-label="Chart history">
            <Growing onePhone={ROWS_IN_VIEW}>
              {careers.map((career) => (
                <Row
                  key={career.id}
                  career={career}
                  chart={chart}
                  isOpen={openRow === career.id}
                  onToggle={() => setOpenRow(openRow === career.id ? null : career.id)}
                />
              ))}
            </Growing>
          </ol>
        )}
      </div>
    </div>
  );
}

/** An avatar shows the first letters of two words. Here, these are the first two of the name. */
const monogramOf = (name: string): string => [...(name || 'Your artist')].slice(0, 2).join(' ');

interface RowProps {
  career: ChartCareer;
  chart: WorldChart;
  /**
   * HistoryView owns this, so opening one row closes the one before.
   */
  isOpen: boolean;
  onToggle: () => void;
}

function Row({ career, chart, isOpen, onToggle }: RowProps) {
  const { id, title, peak, weeks, run } = career;
  // The peak week is the first week in the run with the peak rank. A run of week 12 at 40, week 13
  // at 8 and week 14 at 8, with a peak of 8 and 3 weeks, gives WK 12, 8, WK 13 and 3. If the peak
  // is known from elsewhere and isn't in the run, its week is a dash.
  const cells = [weekOf(run[0]?.week), peak || '—', weekOf(peakWeek(career)), weeks];
  return (
    <li class={`${css.row} ${css.past}`}>
      <button type="button" aria-expanded={isOpen} class="w-full py-3 text-left" onClick={onToggle}>
        <span dir="auto" class="block truncate font-[700] text-[17px]">
          {title}
        </span>
        <span dir="auto" class="small block truncate">
          {chart === 'artists' ? inLanguage('Artist') : state.name || 'Your artist'}
        </span>
        <span class={`bar-text mt-2 font-[680] text-[15px] ${css.cells}`}>
          {cells.map((cell, place) => (
            <span key={HEADS[place]} class={place === 1 && peak === 1 ? 'text-gold' : ''}>
              {cell}
            </span>
          ))}
        </span>
      </button>
      {isOpen && (
        <div class={css.details}>
          <ChartRun week="WEEK" points={run} size={chart === 'top200' ? 200 : 100} />
          {chart !== 'artists' && <OpenWork id={String(id)} isAlbum={chart === 'top200'} />}
        </div>
      )}
    </li>
  );
}

/**
 * Week 0 is treated like a missing week.
 */
const weekOf = (week: number | undefined): string => (week ? `WK ${week}` : '—');
