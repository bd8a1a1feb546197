/*
 * Draws the airplay chart as an ordered list. It reads the plays from the live `tunedIn` state and
 * hands each one to a row together with its index, which decides the printed number, the medal
 * colour and the arrow. Nothing is sorted here: the order of the array is the ranking.
 */
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { Icon } from '../../../ui/icon';
import { SectionTitle } from '../../../ui/section-title';
import { useLive } from '../../../ui/use-live';
import css from './radio.module.css';
import { type ChartedPlay, tunedIn } from './tuned-in';

/**
 * The row key joins artist and title, so the chart must not hold the same pair twice.
 */
export function ChartTab() {
  const { chart } = useLive(tunedIn);
  return (
    <>
      <SectionTitle title="Radio Airplay Chart" />
      <p class="small -mt-1.5">Week {state.week} — All Stations</p>
      <ol class="mt-3">
        {chart.map((play, place) => (
          <Row key={`${play.artist} ${play.title}`} play={play} place={place} />
        ))}
      </ol>
    </>
  );
}

/** The arrows in the chart are only decoration. */
const MOVES = ['up', 'up', 'same', 'down', 'up', 'new', 'same', 'down', 'up', 'same'] as const;
/**
 * Only the first three places have a colour. From index 3 on the lookup gives undefined, so the
 * row sets no inline colour and its `text-ink-2` class shows.
 */
const MEDALS = ['var(--color-gold)', '#cbd0d8', '#d3925a'];

/**
 * A play with a `level` counts as the player's own: it gets the highlight, the YOU badge and its
 * rotation under the frequency. `place` starts at 0, so 2 prints as 3 and is the last in large
 * type.
 */
function Row({ play, place }: { play: ChartedPlay; place: number }) {
  const { title, artist, station, level } = play;
  return (
    <li class={`${css.row} ${level ? css.mine : ''}`}>
      <span
        class={`figure w-7 text-center ${place < 3 ? 'text-[24px]' : 'text-[17px] text-ink-2'}`}
        style={{ color: MEDALS[place] }}
      >
        {place + 1}
      </span>
      <Move move={MOVES[place]!} />
      <p class="min-w-0 flex-1">
        <b class="flex items-center gap-2 font-[660]">
          <span dir="auto" class="truncate large-text:line-clamp-2 large-text:whitespace-normal">
            {title}
          </span>
          {level && <span class={css.you}>YOU</span>}
        </b>
        <span dir="auto" class="small block truncate">
          {artist}
        </span>
      </p>
      <p class="bar-text shrink-0 text-right text-[13px] font-[660]" style={{ color: station.accent }}>
        {station.freq} FM
        {level && <span class="small block">{inSense(level, 'rotation')}</span>}
      </p>
    </li>
  );
}

/**
 * New and unchanged songs return early, so only up and down reach the icon. The hidden word tells
 * screen readers the direction.
 */
function Move({ move }: { move: (typeof MOVES)[number] }) {
  const look = 'bar-text w-8 shrink-0 text-center text-[10px] font-[700]';
  if (move === 'new') return <span class={`${look} text-gold`}>{inSense('NEW', 'in a chart')}</span>;
  if (move === 'same') return <span class={`${look} text-ink-3`}>–</span>;
  return (
    <span class={`${look} ${move === 'up' ? 'text-up' : 'text-down'}`}>
      <span class="sr-only">{move}</span>
      <Icon name={move === 'up' ? 'caret-up' : 'caret-down'} class="text-[15px]" />
    </span>
  );
}
