import { ProgressBar } from './progress-bar';

interface PointBarsProps {
  points: readonly { name: string; has: number; most: number }[];
}

/** The parts of a rating: for each, the points and the maximum. */
export const PointBars = ({ points }: PointBarsProps) => (
  <ul class="grid gap-3">
    {points.map(({ name, has, most }) => (
      <li key={name}>
        <span class="mb-1.5 flex justify-between gap-3">
          <span>{name}</span>
          <span class="shrink-0 text-ink-2">
            {Math.round(has)} of {Math.round(most)}
          </span>
        </span>
        <ProgressBar value={has / most} />
      </li>
    ))}
  </ul>
);
