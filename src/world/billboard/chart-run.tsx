import type { ChartPoint } from '../../core/record/release';
import css from './billboard.module.css';

const HIGHEST = 64;

/** The curve of a chart run. `size` is the number of places on the chart. */
export function ChartRun({ points, size }: { points: readonly ChartPoint[]; size: number }) {
  return (
    <>
      <h3 class="label mt-4">CHART RUN</h3>
      {points.length === 0 ? (
        <p class="small mt-2">Earlier weekly positions were not recorded in this save.</p>
      ) : (
        <ol class={`side-scroll ${css.run}`}>
          {points.map(({ week, rank }) => (
            <li key={week} class={css.week}>
              <b class="text-[13px]">#{rank}</b>
              <span
                class={`${css.bar} ${rank === 1 ? css.top : ''}`}
                style={{ height: `${6 + heightOf(rank, size) * HIGHEST}px` }}
              />
              <span class="small text-label">
                <span class="sr-only">Week </span>
                {week}
              </span>
            </li>
          ))}
        </ol>
      )}
    </>
  );
}

/** The height in the curve, from 1 for the top to 0 for the last place. Differences near the top look larger. */
const heightOf = (rank: number, size: number): number => Math.max(0, 1 - Math.log(rank) / Math.log(size));
