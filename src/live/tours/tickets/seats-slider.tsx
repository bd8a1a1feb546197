import { Slider } from '../../../ui/slider';

interface SeatsSliderProps {
  /** Of the whole hall. */
  cap: number;
  value: number;
  onChange: (seats: number) => void;
}

/** How many seats are opened, a hundredth of the hall at a time. At its end all of them are. */
export function SeatsSlider({ cap, value, onChange }: SeatsSliderProps) {
  const step = Math.max(1, Math.round(cap / 100));
  return (
    <Slider
      label="Open seats"
      least={step}
      most={cap}
      step={step}
      value={value}
      onChange={(seats) => onChange(seats > cap - step ? cap : seats)}
    />
  );
}
