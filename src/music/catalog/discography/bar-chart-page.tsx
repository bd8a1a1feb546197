/*
 * Draws the released songs or albums as a row of columns that scrolls sideways, with the total of
 * their streams above. The page chooses the tab and gets bars that are already sorted and have
 * their heights. The row then turns the scroll position into a range of places, and just the
 * columns in that range are rendered. Each column is positioned by its place in the whole list, so
 * the size table, the offsets and the range calculation must agree.
 */
import { useEffect, useRef, useState } from 'preact/hooks';
import { formatCompact } from '../../../core/format';
import { state } from '../../../core/state';
import { goBack } from '../../../shell/router/path';
import { whenAtRest } from '../../../ui/at-rest';
import { CloseButton } from '../../../ui/close-button';
import { Icon } from '../../../ui/icon';
import { listWindow } from '../../../ui/list-window';
import { WayToRelease } from '../way-on';
import { type Bar, type BarChartTab, barsOf } from './bar-chart';
import css from './bar-chart.module.css';

/**
 * Each tab needs an entry here, because the page looks up its heading without a fallback.
 */
const TABS: readonly [id: BarChartTab, name: string, heading: string][] = [
  ['song', 'Songs', 'SONG STREAMS BAR CHART'],
  ['album', 'Albums', 'ALBUM SALES BAR CHART'],
];

/** All released music as columns. The more streams, the taller. */
export function BarChartPage({ tab: first }: { tab: BarChartTab }) {
  // The prop sets just the first tab. The taps are the key of the row, so each tap on a tab, even
  // the current one, builds the row anew and it starts again at the left.
  const [{ tab, taps }, show] = useState({ tab: first, taps: 0 });
  const bars = barsOf(tab);
  const [, , heading] = TABS.find(([id]) => id === tab)!;
  // Without either picture, the backdrop is left out and the header shows a microphone.
  const picture = state.profilePic || state.avatar;
  return (
    <div class={css.page}>
      {picture && <img class={`${css.backdrop} picture-glow`} src={picture} alt="" />}
      <header class="flex items-center gap-3 px-edge">
        {picture ? <img class={css.artist} src={picture} alt="" /> : <span class={css.artist}>🎤</span>}
        <div class="min-w-0 flex-1">
          <h1 class="label text-ink-2">{heading}</h1>
          <p class="figure mt-1.5 text-[25px]">
            {formatCompact(bars.reduce((sum, { streams }) => sum + streams, 0))}{' '}
            <span class="text-[13px]">STREAMS</span>
          </p>
          <p dir="auto" class="mt-1 truncate font-[640] text-[13px] uppercase">
            {state.name || 'Your Artist'}
          </p>
        </div>
        <CloseButton onClick={goBack} />
      </header>
      <div role="tablist" aria-label="Bar chart" class="flex gap-2 px-edge pt-4">
        {TABS.map(([id, name]) => (
          <button
            key={id}
            type="button"
            role="tab"
            aria-selected={id === tab}
            class={`finger rounded-full px-4 py-2 font-[740] text-[13px] uppercase ${id === tab ? 'bg-ink text-night' : 'bg-white/15'}`}
            onClick={() => show({ tab: id, taps: taps + 1 })}
          >
            {name}
          </button>
        ))}
      </div>
      {bars.length > 0 ? (
        <Bars key={taps} bars={bars} />
      ) : (
        <div class="grid flex-1 place-content-center justify-items-center gap-3 pb-12 text-ink-3">
          <Icon name="chart-simple" class="text-[44px]" />
          <p class="title uppercase">No Data Yet</p>
          <WayToRelease />
        </div>
      )}
    </div>
  );
}

/**
 * For each rank: the width of a column, and the font sizes of its figure and title, in pixels. The last entry is for
 * all others.
 */
const SIZES = [
  [110, 28, 12],
  [95, 24, 11],
  [95, 20, 11],
  [80, 20, 10],
  [80, 16, 10],
] as const;
/**
 * In pixels, like the widths. It is part of each column's step, so the last one has to be taken
 * off the total width.
 */
const GAP = 10;
/** The distance between columns after the first few, which are wider. */
const STEP = SIZES[4][0] + GAP;
/**
 * How much further right the later columns start than if all were of the common width. With a step
 * of 80 + 10 = 90, the first three add 30, 15 and 15, which makes 60.
 */
const WIDER = SIZES.slice(0, 3).reduce((more, [width]) => more + width + GAP - STEP, 0);

/**
 * Places count from 0. Place 7, for example, is past the end of the table and gets the last entry.
 */
const sizesOf = (place: number) => SIZES[Math.min(place, SIZES.length - 1)]!;
/**
 * Adds up the first three columns one by one and the rest in equal steps. Place 1 starts at 120
 * and place 3 at 120 + 105 + 105 = 330; place 4 follows at 330 + 90 = 420. Given the number of
 * bars, it returns the end of the row plus one gap: for 5 bars 510, so the list is 500 wide.
 */
const leftOf = (place: number): number =>
  SIZES.slice(0, Math.min(place, 3)).reduce((left, [width]) => left + width + GAP, 0) +
  Math.max(0, place - 3) * STEP;

/** These fill the widest phone. */
const FIRST_COLUMNS = 5;

/** Only columns near the visible area exist. */
function Bars({ bars }: { bars: readonly Bar[] }) {
  const row = useRef<HTMLElement>(null);
  // The range includes the first place and excludes the second. It starts with a fixed number of
  // columns because the row can't be measured before it is on the page.
  const [[from, to], setWindow] = useState<readonly [number, number]>([0, FIRST_COLUMNS]);
  const follow = () => {
    // A last movement can arrive when the bars have just gone.
    if (!row.current) return;
    const { scrollLeft, clientWidth } = row.current;
    // The helper for vertical lists is used sideways: left stands for above and width for height.
    // It expects rows of equal size, so the extra width of the first three columns is taken off
    // first. At a scroll position of 330, where place 3 starts, 330 - 60 = 270 is exactly three
    // steps of 90.
    const next = listWindow({
      above: scrollLeft - WIDER,
      height: clientWidth,
      rowHeight: STEP,
      count: bars.length,
    });
    // Scrolling calls this often. Returning the old pair when the range is the same spares a
    // render, since a new array would count as a change.
    setWindow((now) => (now[0] === next[0] && now[1] === next[1] ? now : next));
  };
  // Runs once after the row is on the page, and what is returned serves as the cleanup when the
  // row goes.
  useEffect(() => whenAtRest(follow), []);
  return (
    <section
      ref={row}
      class={css.row}
      aria-label="Bars"
      // biome-ignore lint/a11y/noNoninteractiveTabindex: the arrow keys move it.
      tabIndex={0}
      onScroll={follow}
    >
      <ol class={css.bars} style={{ width: `${leftOf(bars.length) - GAP}px` }}>
        {bars.slice(from, to).map((bar, place) => (
          <Column key={bar.id} bar={bar} place={from + place} />
        ))}
      </ol>
    </section>
  );
}

/**
 * The place is that in the full list, not in the rendered part. Otherwise columns would jump to
 * the left while scrolling.
 */
function Column({ bar: { title, cover, streams, height }, place }: { bar: Bar; place: number }) {
  // Holds the address that failed and not just a flag, so a different cover is tried again. Until
  // then, the column shows a note symbol.
  const [broken, setBroken] = useState<string | null>(null);
  const [width, figureSize, titleSize] = sizesOf(place);
  return (
    <li class={css.column} style={{ left: `${leftOf(place)}px`, width: `${width}px` }}>
      <span class="figure" style={{ fontSize: `${figureSize}px` }}>
        {formatCompact(streams)}
      </span>
      <span dir="auto" class={`line-clamp-2 ${css.title}`} style={{ fontSize: `${titleSize}px` }}>
        {title || 'Untitled'}
      </span>
      <span class={css.bar} style={{ height: `${height}px` }}>
        {cover && cover !== broken ? (
          <img
            class="fills-frame"
            src={cover}
            alt=""
            decoding="async"
            draggable={false}
            onError={() => setBroken(cover)}
          />
        ) : (
          '🎵'
        )}
      </span>
    </li>
  );
}
