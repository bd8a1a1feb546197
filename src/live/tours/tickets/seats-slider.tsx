import { Slider } from '../../../ui/slider';

interface SeatsSliderProps {
  /** The seats of the whole venue. */
  cap: number;
  value: number;
  onChange: (seats: number) => void;
}

/** Lets the player choose how many seats are sold, in steps of one percent. */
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
