import type { ChartPoint } from '../../core/record/release';
import css from './billboard.module.css';

const HIGHEST = 48;

interface ChartRunProps {
  points: readonly ChartPoint[];
  /** The number of places on the chart. */
  size: number;
  /** The word before each week. */
  week: 'WK' | 'WEEK';
}

/** The weeks of a release on its chart, oldest first. */
export const ChartRun = ({ points, size, week: word }: ChartRunProps) => (
  <>
    <h3 class="label mt-4">CHART RUN</h3>
    {points.length === 0 ? (
      <p class="small mt-2">Earlier weekly positions were not recorded in this save.</p>
    ) : (
      <ol class={`side-scroll ${css.run}`}>
        {points.map(({ week, rank }) => (
          <li key={week} class={css.week}>
            <span
              class={`${css.bar} ${rank === 1 ? css.top : ''}`}
              style={{ height: `${4 + heightOf(rank, size) * HIGHEST}px` }}
            />
            <span class="small whitespace-nowrap text-label">
              {word} {week}
            </span>
            <b class="text-[15px]">#{rank}</b>
          </li>
        ))}
      </ol>
    )}
  </>
);

/** The height of a bar, from 1 for the top to 0 for the last place. Differences near the top look larger. */
const heightOf = (rank: number, size: number): number => Math.max(0, 1 - Math.log(rank) / Math.log(size));
