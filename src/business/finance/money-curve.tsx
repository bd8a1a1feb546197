import type { ComponentChildren } from 'preact';
import { useId } from 'preact/hooks';

interface MoneyCurveProps {
  /** The height of each week, from 0 to 1. */
  heights: readonly number[];
  /** A description for screen readers. */
  label: string;
  colour: string;
  /** The index of the week with a dot. */
  marked: number;
  /** The text beside the dot. */
  mark?: ComponentChildren;
  /** Draws a thin vertical line below the dot. */
  guide?: boolean;
  /** Draws three faint lines across. */
  grid?: boolean;
  class?: string;
}

/** A line chart of weekly amounts, with a fading area below. */
export function MoneyCurve(props: MoneyCurveProps) {
  const { heights, label, colour, marked, mark, guide, grid, class: classes = '' } = props;
  const light = useId();
  const last = heights.length - 1;
  const line = heights.map((height, week) => `${(100 * week) / last},${100 - 100 * height}`).join(' ');
  const [left, top] = [(100 * marked) / last, 100 - 100 * heights[marked]!];
  const isOnRight = left > 50;
  // The highest part of the line that the text would cover.
  const below = isOnRight
    ? heights.slice(Math.max(0, marked - 4), marked + 1)
    : heights.slice(marked, marked + 5);
  return (
    <div class={`relative ${classes}`} style={{ color: colour }}>
      {grid &&
        [25, 50, 75].map((top) => (
          <i key={top} class="absolute inset-x-0 h-px bg-line" style={{ top: `${top}%` }} />
        ))}
      <svg
        viewBox="0 0 100 100"
        preserveAspectRatio="none"
        role="img"
        aria-label={label}
        class="absolute inset-0 size-full overflow-visible"
      >
        <linearGradient id={light} x2="0" y2="1">
          <stop stop-color="currentColor" stop-opacity="0.32" />
          <stop offset="1" stop-color="currentColor" stop-opacity="0" />
        </linearGradient>
        <polygon points={`0,100 ${line} 100,100`} fill={`url(#${light})`} />
        <polyline
          points={line}
          fill="none"
          stroke="currentColor"
          stroke-width="2.5"
          stroke-linejoin="round"
          stroke-linecap="round"
          vector-effect="non-scaling-stroke"
        />
      </svg>
      {guide && <i class="absolute bottom-0 w-px bg-track" style={{ left: `${left}%`, top: `${top}%` }} />}
      <i
        class="absolute -m-[6px] size-3 rounded-full border-2 border-night bg-current"
        style={{ left: `${left}%`, top: `${top}%` }}
      />
      {mark && (
        <span
          class="absolute -translate-y-full whitespace-nowrap px-2 pb-2 text-small font-bold text-ink"
          style={{
            top: `${100 - 100 * Math.max(...below)}%`,
            ...(isOnRight ? { right: `${100 - left}%` } : { left: `${left}%` }),
          }}
        >
          {mark}
        </span>
      )}
    </div>
  );
}
