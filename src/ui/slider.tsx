import { hasManySteps, nextRound } from './round-steps';

interface SliderProps {
  /** The name of the value, for screen readers. */
  label: string;
  /** The value as the screen shows it, if that is more than its number. */
  shown?: string;
  least: number;
  most: number;
  step: number;
  value: number;
  onChange: (value: number) => void;
  disabled?: boolean;
  id?: string;
}

/** A finger reaches every step. Where there are hundreds, keys and screen readers move in larger ones. */
export function Slider(props: SliderProps) {
  const { label, shown, least, most, step, value, onChange, disabled, id } = props;
  const change = (input: HTMLInputElement) => {
    const next = Number(input.value);
    const isOneStep = Math.round(Math.abs(next - value) / step) === 1 && !input.matches(':active');
    const isTooSmall = isOneStep && hasManySteps(least, most, step);
    onChange(isTooSmall ? nextRound(value, next > value ? 1 : -1, least, most) : next);
  };
  return (
    <input
      type="range"
      id={id}
      aria-label={label}
      aria-valuetext={shown}
      class="slider"
      min={least}
      max={most}
      step={step}
      value={value}
      disabled={disabled}
      style={{ '--reached': `${((value - least) / (most - least || 1)) * 100}%` }}
      onInput={({ currentTarget }) => change(currentTarget)}
    />
  );
}
