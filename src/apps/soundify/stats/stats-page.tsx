/*
 * Shows how the player is doing on the service: listeners, streams, subscribers and this year's
 * revenue. The totals are computed from the shared state at each drawing, while the weekly curve
 * comes from a separate history. The bars for single days are random shares of the current
 * listeners, not recorded numbers.
 */
import { useState } from 'preact/hooks';
import { whole } from '../../../core/chance';
import { formatCompact, formatMoney } from '../../../core/format';
import { state } from '../../../core/state';
import { Curve } from '../../../ui/curve';
import { Icon } from '../../../ui/icon';
import { ScreenHeader } from '../../../ui/screen-header';
import { goToTab } from '../way';
import { listenersByWeek, soundifyStats } from './figures';
import css from './stats.module.css';

/**
 * The longest stretch the curve covers, in weeks.
 */
const MOST_WEEKS = 48;

/**
 * Two of the periods are estimates: the 28 days are four times the last week's plays, and the new
 * subscribers are 5% of the fans, rounded down.
 */
export function StatsPage() {
  const stats = soundifyStats();
  return (
    <>
      <ScreenHeader
        title="Soundify Stats"
        onBack={() => goToTab('home')}
        trailing={
          <>
            <span class={css.pro}>PRO</span>
            <Icon name="chart-simple" class="text-(--app) text-[16px]" />
          </>
        }
      />
      <div class="px-edge">
        <h2 class={css.heading}>Listeners</h2>
        <Listeners now={stats.listeners} />
        <h2 class={css.heading}>Streams</h2>
        <div class={css.cards}>
          <Card label="In 28 days" figure={formatCompact(stats.monthlyStreams)} />
          <Card label="All-Time" figure={formatCompact(stats.streams)} />
        </div>
        <h2 class={css.heading}>Subscribers</h2>
        <div class={css.cards}>
          <Card label="Total" figure={formatCompact(stats.subscribers)} />
          <Card label="In 7 days" figure={`+${formatCompact(stats.newSubscribers)}`} />
        </div>
        <h2 class={css.heading}>Revenue</h2>
        <Card label={`Revenue for ${state.date.getFullYear()}`} figure={formatMoney(stats.revenue)} />
      </div>
    </>
  );
}

/** Only the first period can be shown. */
const PERIODS = ['7 days', '28 days', '1 year'] as const;

/** The number of listeners on each day of the week, and below it how it has developed from week to week. */
function Listeners({ now }: { now: number }) {
  // Kept in state so that the bars don't jump at every redraw. Opening the page anew rolls new
  // ones.
  const [days] = useState(() => Array.from({ length: 7 }, () => whole(30, 99)));
  // The history is ordered from old to new, so the slice keeps the latest weeks: of 50, the first
  // two are dropped. A single week draws no curve.
  const weeks = listenersByWeek().slice(-MOST_WEEKS);
  return (
    <>
      <p class={css.listeners}>{formatCompact(now)}</p>
      <ol aria-label="Listeners day by day" class={css.graph} style={{ '--weeks': days.length }}>
        {days.map((percent, day) => {
          // The same percentage sets the height of the bar and its number: 60% of 1,001 listeners
          // gives 600.
          const listeners = formatCompact(Math.floor((now * percent) / 100));
          return (
            <li key={day} title={listeners} style={{ height: `${percent}%` }}>
              <span class="sr-only">{listeners}</span>
            </li>
          );
        })}
      </ol>
      <div class="bar-text mt-4 flex flex-wrap gap-2 whitespace-nowrap">
        {PERIODS.map((period, place) => (
          <button
            key={period}
            type="button"
            aria-pressed={place === 0}
            class={`finger ${css.period} ${place === 0 ? css.chosen : ''}`}
          >
            {period}
          </button>
        ))}
      </div>
      {weeks.length > 1 && (
        <div class="mt-5">
          <Curve values={weeks.map(({ listeners }) => listeners)} label="Listeners week by week" lines={2} />
        </div>
      )}
    </>
  );
}

/**
 * The figure arrives already formatted, so counts and money can share this card.
 */
const Card = ({ label, figure }: { label: string; figure: string }) => (
  <p class={css.card}>
    <b>{figure}</b>
    {label}
  </p>
);
