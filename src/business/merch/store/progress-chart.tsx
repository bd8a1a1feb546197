/*
 * Draws two stepped areas over six weeks, both scaled to the highest total. The total is painted
 * first and the cost over it, so the violet that remains visible is what lies between them.
 */
import { inLanguage } from '../../../i18n/in-language';

const LEFT = 30;
const STEP = 54;
const [TOP, BASE] = [24, 150];
/**
 * Six labels have five gaps between them, so the right edge is 30 + 5 * 54 = 300.
 */
const RIGHT = LEFT + 5 * STEP;
const LABELS = ['−5w', '−4w', '−3w', '−2w', '−1w', 'Now'];

/** The running total of six weeks as steps. The lower part is the cost. */
export function ProgressChart({ weeks }: { weeks: readonly { cost: number; total: number }[] }) {
  // At least 1, as weeks without any sales would otherwise divide by zero.
  const peak = Math.max(1, ...weeks.map(({ total }) => total));
  const steps = (figures: readonly number[]) => {
    // SVG counts y downwards, so larger figures get smaller values: half the peak is 150 - 0.5 *
    // 126 = 87.
    const height = (figure: number) => (BASE - (figure / peak) * (BASE - TOP)).toFixed(1);
    const [first = 0, ...further] = figures;
    const line = further.map((figure, week) => `H${LEFT + (week + 1) * STEP}V${height(figure)}`);
    // Each figure holds until the next label, where the line jumps. The last one reaches the right
    // edge, then the shape closes along the base.
    return `M${LEFT} ${BASE}V${height(first)}${line.join('')}H${RIGHT}V${BASE}Z`;
  };
  return (
    <svg
      viewBox="0 0 330 172"
      role="img"
      aria-label="Six-week cumulative merchandise cost and profit chart"
      class="block w-full"
    >
      {[24, 55, 87, 118, 150].map((y) => (
        <path key={y} d={`M${LEFT} ${y}H${RIGHT}`} class="stroke-line" />
      ))}
      <path d={steps(weeks.map(({ total }) => total))} class="fill-violet" />
      <path d={steps(weeks.map(({ cost }) => cost))} fill="#8d8798" />
      {LABELS.map((label, week) => (
        <text
          key={label}
          x={LEFT + week * STEP}
          y="168"
          text-anchor="middle"
          font-size="11"
          class="fill-ink-2"
        >
          {inLanguage(label)}
        </text>
      ))}
    </svg>
  );
}
