import { useRef } from 'preact/hooks';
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
  const isHeld = useRef(false);
  const hold = (isDown: boolean) => () => {
    isHeld.current = isDown;
  };
  const change = (next: number) => {
    const isOneStep = Math.round(Math.abs(next - value) / step) === 1 && !isHeld.current;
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
      onTouchStart={hold(true)}
      onTouchEnd={hold(false)}
      onTouchCancel={hold(false)}
      onMouseDown={hold(true)}
      onMouseUp={hold(false)}
      onInput={({ currentTarget }) => change(Number(currentTarget.value))}
    />
  );
}
