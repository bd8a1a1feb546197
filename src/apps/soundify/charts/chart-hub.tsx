/*
 * Shows the charts as tiles, songs first and then albums, and opens the page of the one that is
 * pressed. Tiles draws both groups: ranks sets the words on the tiles and is passed on to
 * openChart with the key of the chart. Pictures, colours and names come from CHARTS.
 */
import { state } from '../../../core/state';
import { inLanguage } from '../../../i18n/in-language';
import { drawn } from '../../../i18n/sentence';
import { ScreenHeader } from '../../../ui/screen-header';
import { SignButton } from '../../../ui/sign-button';
import { ensureChartsReady } from '../../../world/charts/weekly-charts';
import { goToTab, visit } from '../way';
import { ChartArt } from './chart-art';
import { CHARTS, type ChartKey, type Ranks } from './charts.data';
import css from './charts.module.css';

/**
 * The tiles follow the order written here, not that of CHARTS: 'viral' stands before 'kpop'.
 * Albums have the global tile only, just as ChartPage offers no other pill for them.
 */
export const ChartHub = () => (
  <>
    <ScreenHeader
      title="Charts"
      trailing={
        <SignButton
          icon="chart-line"
          label="Your stats"
          class="-mr-3 text-[17px] text-ink"
          onClick={() => goToTab('stats')}
        />
      }
    />
    <Tiles
      title="Weekly song charts"
      ranks="song"
      charts={['global', 'usa', 'nigeria', 'uk', 'viral', 'kpop']}
    />
    <Tiles title="Weekly album chart" ranks="album" charts={['global']} />
  </>
);

interface TilesProps {
  title: string;
  ranks: Ranks;
  charts: readonly ChartKey[];
}

function Tiles({ title, ranks, charts }: TilesProps) {
  const what = ranks === 'song' ? 'Songs' : 'Albums';
  // Counted after translation, since the word may be longer or shorter in another language. The
  // style of the word gets the number as --letters: 'SONGS' gives 5, 'ALBUMS' 6.
  const letters = inLanguage(what.toUpperCase()).length;
  return (
    <section class="px-edge">
      <h2 class={css.heading}>{title}</h2>
      <div class="grid grid-cols-2 items-start gap-x-4 gap-y-5">
        {charts.map((key) => (
          <button key={key} type="button" class={css.tile} onClick={() => openChart(ranks, key)}>
            <ChartArt of={CHARTS[key]}>
              <b class={css.word} style={{ '--letters': letters }}>
                TOP
                <br />
                {what.toUpperCase()}
              </b>
              <span class={css.market}>{CHARTS[key].name.toUpperCase()}</span>
              <small class={css.note}>↗ WEEKLY MUSIC CHARTS</small>
            </ChartArt>
            <strong class="mt-2 block font-[620] text-[14px] leading-[1.25]">
              {drawn`Top ${inLanguage(what)} · ${inLanguage(CHARTS[key].name)}`}
            </strong>
            <small class="block text-[12px] text-ink-2">Updated week {state.week}</small>
          </button>
        ))}
      </div>
    </section>
  );
}

function openChart(ranks: Ranks, chart: ChartKey): void {
  // Must come before the visit, because the page reads the charts as soon as it is drawn. A
  // missing album chart would raise no error there, just show an empty list.
  ensureChartsReady();
  visit('chart', { ranks, chart });
}
