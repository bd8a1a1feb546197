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
}

/** How a value has moved, between its lowest and its highest point: green if it has risen. */
export function Trend({ values, label, class: classes, empty }: TrendProps) {
  if (values.length < 2) return empty ? <p class="small py-4 text-center">{empty}</p> : null;
  const [least, most] = [Math.min(...values), Math.max(...values)];
  const heights = values.map((value) =>
    most > least ? 0.06 + (0.88 * (value - least)) / (most - least) : 0.06,
  );
  return (
    <MoneyCurve
      class={classes}
      label={`${label}: ${values.map(formatCompact).join(', ')}`}
      heights={heights}
      marked={values.length - 1}
      colour={values.at(-1)! >= values[0]! ? 'var(--color-up)' : 'var(--color-down)'}
    />
  );
}
