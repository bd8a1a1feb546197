import { formatCompact } from '../../core/format';
import { MoneyCurve } from './money-curve';

interface TrendProps {
  /** Oldest first. */
  values: readonly number[];
  /** What the values are, for screen readers. */
  label: string;
  class: string;
  /** Shown while there are fewer than two values. */
  empty?: string;
  /** Green instead of red. Without it, the first and the last value decide. */
  isUp?: boolean;
  /** A large chart has lines behind it, and goes back further. */
  isLarge?: boolean;
}

/** How a value has moved, between its lowest and its highest point. */
export function Trend({ values: all, label, class: classes, empty, isUp, isLarge }: TrendProps) {
  const values = all.slice(isLarge ? -30 : -26);
  if (values.length < 2) return empty ? <p class="small py-4 text-center">{empty}</p> : null;
  const [least, most] = [Math.min(...values), Math.max(...values)];
  const heights = values.map((value) =>
    most > least ? 0.06 + (0.88 * (value - least)) / (most - least) : 0.06,
  );
  const hasRisen = isUp ?? all.at(-1)! >= all[0]!;
  return (
    <MoneyCurve
      class={classes}
      label={`${label}: ${values.map(formatCompact).join(', ')}`}
      heights={heights}
      marked={values.length - 1}
      colour={`var(--color-${hasRisen ? 'up' : 'down'})`}
      grid={isLarge}
    />
  );
}
