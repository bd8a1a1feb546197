interface SliderProps {
  /** The name of the value, for screen readers. */
  label: string;
  least: number;
  most: number;
  step: number;
  value: number;
  onChange: (value: number) => void;
  disabled?: boolean;
  id?: string;
}

export function Slider({ label, least, most, step, value, onChange, disabled, id }: SliderProps) {
  return (
    <input
      type="range"
      id={id}
      aria-label={label}
      class="slider"
      min={least}
      max={most}
      step={step}
      value={value}
      disabled={disabled}
      style={{ '--reached': `${((value - least) / (most - least || 1)) * 100}%` }}
      onInput={({ currentTarget }) => onChange(Number(currentTarget.value))}
    />
  );
}
