/*
 * The two kinds of row from which the style panels are built: a slider that writes one figure to
 * nameDraft, and a switch that leaves the change to its caller. Both show their label as text and
 * also pass it to the control.
 */
import { orZero } from '../../../core/numbers';
import { Slider } from '../../../ui/slider';
import { Switch } from '../../../ui/switch';
import type { TunixNameStyle } from '../record';
import { nameDraft } from './chosen-style';
import { RANGES, type Range } from './lettering';
import css from './name-style.module.css';

interface SizeSliderProps {
  style: TunixNameStyle;
  of: Range;
  label: string;
}

/** Where the sliders stand while nothing is chosen. The weight that is drawn is that of the font. */
const UNCHOSEN: Record<Range, number> = { size: 42, spacing: 0, weight: 900, outline: 0, shadowBlur: 16 };

export function SizeSlider({ style, of, label }: SizeSliderProps) {
  const [least, most, step] = RANGES[of];
  // Only a missing value takes the resting position. A stored 0 stays 0, and orZero makes a number
  // of whatever else is stored.
  const value = style[of] === undefined ? UNCHOSEN[of] : orZero(style[of]);
  return (
    <div class={css.tool}>
      <span>{label}</span>
      <Slider
        label={label}
        least={least}
        most={most}
        step={step}
        value={value}
        onChange={(chosen) => nameDraft.change({ [of]: chosen })}
      />
      <output>{value}</output>
    </div>
  );
}

interface SwitchRowProps {
  label: string;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
}

/**
 * The rest is isOn and onChange, handed on to the switch untouched.
 */
export const SwitchRow = ({ label, ...rest }: SwitchRowProps) => (
  <div class={css.tool}>
    <span>{label}</span>
    <Switch label={label} {...rest} />
  </div>
);
