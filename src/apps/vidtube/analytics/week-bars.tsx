/*
 * Turns a list of weekly values into bars whose heights are relative to the highest value, with
 * hidden text for screen readers.
 */
import { drawn } from '../../../i18n/sentence';
import css from './analytics.module.css';
import type { Point } from './figures';

interface WeekBarsProps {
  title: string;
  /** Oldest first. */
  points: readonly Point[];
  colour: string;
  /**
   * Also writes the hidden text of each bar, so its result should include the unit, as in "1.2K
   * views".
   */
  write: (value: number) => string;
}

/** A bar chart of the last weeks. The latest value is also written above it. */
export function WeekBars({ title, points, colour, write }: WeekBarsProps) {
  // At least 1, so that weeks of nothing but zeros don't divide by zero. If the highest value is
  // 800, a week of 200 gets 25%; a week of 0 still gets 5% and stays visible.
  const most = Math.max(1, ...points.map(({ value }) => value));
  return (
    <section class={css.chart} style={{ '--bars': colour }}>
      <h2 class="small">{title}</h2>
      {points.length === 0 ? (
        <p class="py-6 text-center text-[13px] text-ink-3">No data yet — play more weeks!</p>
      ) : (
        <>
          <p class={css.latest}>
            <small>Latest: </small>
            <span style={{ color: colour }}>{write(points.at(-1)!.value)}</span>
          </p>
          <ol class={css.bars}>
            {points.map(({ week, value }) => (
              <li key={week}>
                <span class="sr-only">{`${write(value)} in week ${week}`}</span>
                <i style={{ height: `${Math.max(5, (100 * value) / most)}%` }} />
                <small aria-hidden="true">{drawn`W${week}`}</small>
              </li>
            ))}
          </ol>
        </>
      )}
    </section>
  );
}
