import { useState } from 'preact/hooks';
import { formatCompact, withSign } from '../../../core/format';
import { state } from '../../../core/state';
import { Icon } from '../../../ui/icon';
import { ScreenHeader } from '../../../ui/screen-header';
import { soundifyStats } from './figures';
import css from './stats.module.css';
import { listenersByWeek } from './weeks';

const PERIODS = [4, 12, 48] as const;

export function StatsPage() {
  const stats = soundifyStats();
  return (
    <>
      <ScreenHeader
        title="Soundify Stats"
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
          <Card label="In 7 days" figure={withSign(stats.newSubscribers)} />
        </div>
        <h2 class={css.heading}>Revenue</h2>
        <Card label={`Revenue for ${state.date.getFullYear()}`} figure={`$${formatCompact(stats.revenue)}`} />
      </div>
    </>
  );
}

/** The number of listeners, and how it has developed. */
function Listeners({ now }: { now: number }) {
  const [period, choose] = useState<number>(12);
  const weeks = listenersByWeek().slice(-period);
  const most = Math.max(1, ...weeks.map(({ listeners }) => listeners));
  const [first] = weeks;
  const change = first ? now - first.listeners : 0;
  if (weeks.length === 0)
    return (
      <>
        <p class={css.listeners}>{formatCompact(now)}</p>
        <p class="mt-2 text-[14px] text-ink-2">Your chart starts with the first week you play.</p>
      </>
    );
  return (
    <>
      <p class={css.listeners}>{formatCompact(now)}</p>
      <p class="mt-2 text-[14px] text-ink-2">
        {weeks.length > 1 ? (
          <>
            <b class={change < 0 ? 'text-down' : 'text-up'}>{withSign(change)}</b> since week {first!.week}
          </>
        ) : (
          "You'll have something to compare it with next week."
        )}
      </p>
      {/* The graph of a young career starts at the right, with empty weeks before it. */}
      <ol aria-label="Listeners week by week" class={css.graph} style={{ '--weeks': period }}>
        {weeks.map(({ week, listeners }, place) => (
          <li
            key={week}
            title={`Week ${week}: ${formatCompact(listeners)}`}
            style={{ gridColumn: period - weeks.length + place + 1, height: `${(100 * listeners) / most}%` }}
          >
            <span class="sr-only">
              Week {week}: {formatCompact(listeners)}
            </span>
          </li>
        ))}
      </ol>
      <div class="bar-text mt-4 flex flex-wrap gap-2 whitespace-nowrap">
        {PERIODS.map((count) => (
          <button
            key={count}
            type="button"
            aria-pressed={count === period}
            class={`finger ${css.period} ${count === period ? css.chosen : ''}`}
            onClick={() => choose(count)}
          >
            {count} weeks
          </button>
        ))}
      </div>
    </>
  );
}

const Card = ({ label, figure }: { label: string; figure: string }) => (
  <p class={css.card}>
    <b>{figure}</b>
    {label}
  </p>
);
