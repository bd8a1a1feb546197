import { Slider } from '../../ui/slider';

interface SliderRowProps {
  label: string;
  /** The value in words, such as "10 tracks". */
  shown: string;
  least: number;
  most: number;
  value: number;
  onChange: (value: number) => void;
}

/** A slider with its name and its value above. */
export const SliderRow = ({ label, shown, least, most, value, onChange }: SliderRowProps) => (
  <div class="-mb-1.5 pt-3">
    <div class="flex items-baseline justify-between gap-3">
      <span class="small">{label}</span>
      <b class="figure text-[17px]">{shown}</b>
    </div>
    <Slider label={label} least={least} most={most} step={1} value={value} onChange={onChange} />
  </div>
);
