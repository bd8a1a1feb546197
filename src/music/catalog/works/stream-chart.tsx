/*
 * Draws the released songs as a bar chart, with the total above it and the most streamed song
 * below. streamChart does the sorting and the arithmetic, and this code lays out its result. The
 * list gives each bar its place, which decides the number, the colour and the delay of the row.
 */
import { formatCompact } from '../../../core/format';
import { open } from '../../../core/page';
import { asNamed } from '../../../i18n/in-language';
import { Cover } from '../../../ui/cover';
import { EmptyState } from '../../../ui/empty-state';
import { LongList } from '../../../ui/long-list';
import { RowText } from '../../../ui/row-text';
import { ScreenHeader } from '../../../ui/screen-header';
import { WholeWords } from '../../../ui/whole-words';
import { WayToRelease } from '../way-on';
import { type StreamChart, streamChart } from './masters';
import css from './stream-chart.module.css';

/** A chart with the streams of all released songs. */
export function StreamChartView() {
  const { bars, streams, topShare } = streamChart();
  // The bars come sorted, so the first one is the most streamed song. Without released songs it is
  // undefined, which shows the empty state and leaves out the footer.
  const [top] = bars;
  return (
    <div class="flex h-full flex-col">
      <ScreenHeader title="Visual Analytics" />
      <p class="shrink-0 px-edge pb-3 text-center">
        <b id="chart-total-streams" class="figure block text-[44px]">
          {formatCompact(streams)}
        </b>
        <span class="small">total streams</span>
      </p>
      <div class="custom-scroll min-h-0 flex-1 px-edge" id="discography-chart-container">
        {!top && (
          <EmptyState icon="chart-simple" title="No data to visualize.">
            <WayToRelease />
          </EmptyState>
        )}
        <LongList
          items={bars}
          rowHeight={54}
          grows={0.75}
          above={80}
          keyOf={({ song }) => song.id}
          label="Songs by streams"
          remember="discography-chart"
          row={(bar, place) => <Bar {...bar} place={place} />}
        />
      </div>
      {top && (
        <footer class={`bar-text ${css.top}`}>
          <Cover src={top.song.coverArt} size={44} />
          <div class="min-w-0 flex-1">
            <p class="label">Top Performer</p>
            <p dir="auto" class="mt-1 truncate font-[680]">
              {top.song.title}
            </p>
          </div>
          <p class="small shrink-0 text-right">
            <b class="figure block text-[20px] text-ink">{topShare}%</b> of total streams
          </p>
        </footer>
      )}
    </div>
  );
}

/**
 * Indexed by place from 0, so the first three rows get a colour of their own. From place 3 on the
 * lookup is undefined and the row falls back to the plain ink colour.
 */
const MEDALS = ['var(--color-gold)', '#c6ccd8', '#d08a4e'];

/**
 * The place counts from 0, so 1 is added for the number shown. The delay grows by 0.1 seconds per
 * row, from 0 at place 0 to 1.1 at place 11. From place 12 on it is 0, so that rows far down the
 * list don't wait for seconds. The width is already a percentage of the longest bar and at least
 * 5.
 */
function Bar({ song, width, place }: StreamChart['bars'][number] & { place: number }) {
  const { id, title, coverArt, streams } = song;
  return (
    <div class={css.row} style={{ '--delay': `${place < 12 ? place * 0.1 : 0}s` }}>
      <RowText onClick={() => open('showSongDetails', { id })}>
        {/* The dots of a shortened title may stick out, because some browsers would cut them off. */}
        <span
          dir="auto"
          class="line-clamp-2 overflow-x-visible overflow-y-clip break-words text-right font-[640] text-[12px] leading-[1.15]"
        >
          <WholeWords>{asNamed(title)}</WholeWords>
        </span>
        <span
          class="block text-right text-label font-bold"
          style={{ color: MEDALS[place] ?? 'var(--color-ink-3)' }}
        >
          #{place + 1}
        </span>
      </RowText>
      <Cover src={coverArt} size={34} radius={6} />
      <span class={css.room}>
        <i class={css.bar} style={{ width: `${width}%` }} />
      </span>
      <span class={`bar-text ${css.count}`}>{formatCompact(streams)}</span>
    </div>
  );
}
