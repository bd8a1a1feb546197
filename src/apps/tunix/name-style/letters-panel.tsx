/*
 * Lets the player choose the colour, size, spacing, weight, italics and capitals of the name, and
 * writes each choice to nameDraft. The colour shown is the one that lettering draws, while the
 * italic and uppercase switches show what the style itself stores. An italic font can thus be
 * drawn slanted with its switch off.
 */
import type { TunixNameStyle } from '../record';
import { nameDraft } from './chosen-style';
import { lettering } from './lettering';
import css from './name-style.module.css';
import { fontChoices } from './own-fonts';
import { SizeSlider, SwitchRow } from './tools';

/**
 * Keep these in lower case: the comparisons below lower only the chosen colour.
 */
const SWATCHES = [
  ['#ffffff', 'White'],
  ['#ffdf60', 'Yellow'],
  ['#ff6691', 'Pink'],
  ['#ff7940', 'Orange'],
  ['#c48aff', 'Lilac'],
  ['#67bcff', 'Blue'],
] as const;

/** The colour and the shape of the letters. */
export function LettersPanel({ style }: { style: TunixNameStyle }) {
  // A missing or malformed colour arrives as '#ffffff', so White is pressed then and the colour
  // input gets the six-digit form it needs.
  const { color } = lettering(style, fontChoices());
  // True if no swatch has the colour. '#FFdf60' becomes '#ffdf60' and counts as Yellow, while
  // '#123456' is the player's own and fills the label of the colour input.
  const isOwn = SWATCHES.every(([colour]) => colour !== color.toLowerCase());
  return (
    <>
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
        <label class={isOwn ? css.isOwn : ''} style={isOwn ? { background: color } : {}}>
          <input
            type="color"
            aria-label="Colour"
            value={color}
            onInput={({ currentTarget }) => nameDraft.change({ color: currentTarget.value })}
          />
        </label>
      </fieldset>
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
    </>
  );
}
