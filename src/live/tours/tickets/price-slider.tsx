import { Slider } from '../../../ui/slider';

interface PriceSliderProps {
  /** What is sold for it. */
  label: string;
  price: number;
  highest: number;
  onChange: (price: number) => void;
}

/** Cheap tickets are set by the dollar, dear ones by the hundred. */
export const PriceSlider = ({ label, price, highest, onChange }: PriceSliderProps) => (
  <Slider
    label={label}
    least={0}
    most={100}
    step={1}
    value={placeOf(price, highest)}
    onChange={(place) => onChange(priceAt(place, highest))}
  />
);

function priceAt(place: number, highest: number): number {
  const price = highest ** (place / 100);
  const step = price < 50 ? 1 : price < 200 ? 5 : 25;
  return Math.max(1, Math.round(price / step) * step);
}

const placeOf = (price: number, highest: number): number =>
  Math.min(100, Math.round((100 * Math.log(Math.max(1, price))) / Math.log(highest)));
