import { orZero } from '../../../core/numbers';
import { Slider } from '../../../ui/slider';
import { Switch } from '../../../ui/switch';
import type { TunixNameStyle } from '../record';
import { nameDraft } from './chosen-style';
import { lettering, RANGES, type Range } from './lettering';
import css from './name-style.module.css';
import { fontChoices } from './own-fonts';

interface SizeSliderProps {
  style: TunixNameStyle;
  of: Range;
  label: string;
}

/** Shows the chosen figure, or the one that is drawn while nothing is chosen. */
export function SizeSlider({ style, of, label }: SizeSliderProps) {
  const [least, most, step] = RANGES[of];
  const value = style[of] === undefined ? lettering(style, fontChoices())[of] : orZero(style[of]);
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

export const SwitchRow = ({ label, ...rest }: SwitchRowProps) => (
  <div class={css.tool}>
    <span>{label}</span>
    <Switch label={label} {...rest} />
  </div>
);
