import { Slider } from '../../../ui/slider';

interface PriceSliderProps {
  /** The name of the section. */
  label: string;
  price: number;
  highest: number;
  onChange: (price: number) => void;
}

/** A slider for prices. The higher the price, the larger the steps. */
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
