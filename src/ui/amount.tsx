/*
 * Draws a labelled slider whose position, spoken text and printed figure all come from one rounded
 * number, so they agree.
 */
import { Slider } from './slider';

interface AmountProps {
  label: string;
  least: number;
  most: number;
  value: number;
  /** Written after the figure. */
  unit?: '%' | '°' | '';
  onChange: (value: number) => void;
}

/** A slider with its name and its value in one line. */
export function Amount({ label, least, most, value, unit = '%', onChange }: AmountProps) {
  // A value of 12.6 is placed and shown as 13, while the caller's own value stays 12.6 until
  // `onChange` reports a new one.
  const whole = Math.round(value);
  return (
    <div class="flex min-h-10 items-center gap-3">
      <span class="small min-w-16 shrink-0">{label}</span>
      <Slider
        label={label}
        shown={`${whole}${unit}`}
        least={least}
        most={most}
        step={1}
        value={whole}
        onChange={onChange}
      />
      <span class="small min-w-11 shrink-0 text-right tabular-nums">
        {whole}
        {unit}
      </span>
    </div>
  );
}
