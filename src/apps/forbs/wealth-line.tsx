import type { ComponentChildren } from 'preact';
import css from './forbs.module.css';

interface WealthLineProps {
  /** In dollars, oldest first. */
  values: readonly number[];
  /** Draws what stands on a point. Both places are in percent. */
  point: (index: number, left: number, top: number) => ComponentChildren;
}

/** A thin black line with its points, without a scale. */
export function WealthLine({ values, point }: WealthLineProps) {
  const least = Math.min(...values);
  const range = Math.max(...values) - least || 1;
  const places = values.map((value, index) => ({
    left: (100 * index) / Math.max(1, values.length - 1),
    top: 90 - (80 * (value - least)) / range,
  }));
  return (
    <div class={css.chart}>
      <svg viewBox="0 0 100 100" preserveAspectRatio="none" aria-hidden="true">
        <polyline points={places.map(({ left, top }) => `${left},${top}`).join(' ')} />
      </svg>
      {places.map(({ left, top }, index) => point(index, left, top))}
    </div>
  );
}
