/*
 * Draws the tools that shape the artist's name. The current style comes in from the parent, and
 * every tool writes its one change to the shared draft instead of the saved style. The name on the
 * player's page therefore stays as it was until the draft is saved. Tools for sizes and switches
 * are built from two small helpers, so that they look and behave alike.
 */
import { orZero } from '../../../core/numbers';
import { inSense } from '../../../i18n/in-language';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { Slider } from '../../../ui/slider';
import { Switch } from '../../../ui/switch';
import type { TunixNameStyle } from '../record';
import { nameDraft } from './chosen-style';
import { lettering, RANGES, type Range } from './lettering';
import css from './name-style.module.css';
import { fontChoices } from './own-fonts';

/**
 * Write the colours in lower case: the chosen colour is lowered before it is compared, so a swatch
 * with capitals would never show as pressed.
 */
const SWATCHES = [
  ['#ffffff', 'White'],
  ['#ffdf60', 'Yellow'],
  ['#ff6691', 'Pink'],
  ['#ff7940', 'Orange'],
  ['#c48aff', 'Lilac'],
  ['#67bcff', 'Blue'],
] as const;

/** The shape of the letters, and what lies around them. */
export function Controls({ style }: { style: TunixNameStyle }) {
  // These three come from `lettering` and not straight from the style, where they may be missing.
  // The switches for italic and uppercase need no such step, as a missing value counts as off.
  const { align, color, hasShadow } = lettering(style, fontChoices());
  return (
    <>
      <label class={css.tool}>
        <span>Colour</span>
        <input
          type="color"
          aria-label="Colour"
          value={color}
          onInput={({ currentTarget }) => nameDraft.change({ color: currentTarget.value })}
        />
      </label>
      <SizeSlider style={style} of="size" label="Size" />
      <SizeSlider style={style} of="spacing" label="Spacing" />
      <SizeSlider style={style} of="weight" label="Weight" />
      <SwitchRow
        label="Italic"
        isOn={style.italic === true}
        onChange={(italic) => nameDraft.change({ italic })}
      />
      <SwitchRow
        label="Uppercase"
        isOn={style.uppercase === true}
        onChange={(uppercase) => nameDraft.change({ uppercase })}
      />
      <h2 class="title mt-6 mb-3 text-[18px]">Finishing touches</h2>
      <p class="mb-2">Alignment</p>
      <SegmentedTabs
        label="Alignment"
        tabs={[
          ['left', inSense('Left', 'side')],
          ['center', 'Center'],
          ['right', 'Right'],
        ]}
        current={align}
        onChange={(side) => nameDraft.change({ align: side })}
      />
      <SizeSlider style={style} of="outline" label="Outline" />
      <SizeSlider style={style} of="shadowBlur" label="Shadow softness" />
      <SwitchRow label="Drop shadow" isOn={hasShadow} onChange={(shadow) => nameDraft.change({ shadow })} />
      <fieldset class={css.colours} aria-label="Colour">
        {SWATCHES.map(([colour, name]) => (
          <button
            key={colour}
            type="button"
            aria-label={name}
            aria-pressed={colour === color.toLowerCase()}
            style={{ background: colour }}
            onClick={() => nameDraft.change({ color: colour })}
          />
        ))}
      </fieldset>
    </>
  );
}

interface SizeSliderProps {
  style: TunixNameStyle;
  /**
   * Names the range of the slider, its resting place and the property of the style that it
   * changes, so all three must use the same word.
   */
  of: Range;
  label: string;
}

/** Where the sliders stand while nothing is chosen. The weight that is drawn is that of the font. */
const UNCHOSEN: Record<Range, number> = { size: 42, spacing: 0, weight: 900, outline: 0, shadowBlur: 16 };

function SizeSlider({ style, of, label }: SizeSliderProps) {
  const [least, most, step] = RANGES[of];
  // Only a missing value takes the resting place: no size shows 42, while a saved outline of 0
  // stays 0. The editor removes a shadow softness of 0 when it opens, so that slider starts at 16.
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
  /**
   * Gets the new position, which the caller writes to the draft. The switch shows it once the
   * draft comes back as `isOn`.
   */
  onChange: (isOn: boolean) => void;
}

/**
 * The label is used twice, as visible text and as the name of the switch, since the text is a
 * plain span that isn't tied to it.
 */
const SwitchRow = ({ label, ...rest }: SwitchRowProps) => (
  <div class={css.tool}>
    <span>{label}</span>
    <Switch label={label} {...rest} />
  </div>
);
