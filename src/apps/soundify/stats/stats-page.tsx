import { useState } from 'preact/hooks';
import { whole } from '../../../core/chance';
import { formatCompact } from '../../../core/format';
import { state } from '../../../core/state';
import { Icon } from '../../../ui/icon';
import { ScreenHeader } from '../../../ui/screen-header';
import { soundifyStats } from './figures';
import css from './stats.module.css';

const PERIODS = ['7 days', '28 days', '1 year'];

export function StatsPage() {
  const stats = soundifyStats();
  const [days] = useState(() => Array.from({ length: 7 }, () => whole(30, 99)));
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
        <p class={css.listeners}>{formatCompact(stats.listeners)}</p>
        <ol aria-label="Listeners day by day" class={css.graph}>
          {days.map((height, day) => {
            const listeners = formatCompact(Math.floor((stats.listeners * height) / 100));
            return (
              <li key={day} title={listeners} style={{ height: `${height}%` }}>
                <span class="sr-only">{listeners}</span>
              </li>
            );
          })}
        </ol>
        <div class="mt-4 flex gap-2">
          {PERIODS.map((period, place) => (
            <button key={period} type="button" class={`finger ${css.period} ${place ? '' : css.chosen}`}>
              {period}
            </button>
          ))}
        </div>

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
        <Card label={`Revenue for ${state.date.getFullYear()}`} figure={`$${formatCompact(stats.revenue)}`} />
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
