/*
 * Shows a group of colour buttons with the current one marked as pressed, and on request a colour
 * input for anything else. Nothing is remembered here: a click or an input passes the colour to
 * `onChange`, and the mark moves only when the caller hands back a new `current`.
 */
import css from './swatches.module.css';

interface SwatchesProps {
  /**
   * Each colour must be in lower case and appear once: only `current` is lowered before the
   * comparison, and the colour is also the key.
   */
  colours: readonly (readonly [colour: string, label: string])[];
  current: string;
  /** What the colour is for, for screen readers. */
  of: string;
  onChange: (colour: string) => void;
  /** Whether any other colour can be mixed, too. */
  isFree?: boolean;
  /** Keeps them in one row, which the player can move. */
  isRow?: boolean;
}

export const Swatches = ({ colours, current, of, onChange, isFree, isRow }: SwatchesProps) => (
  <fieldset class={`${css.swatches} ${isFree ? css.isFree : ''} ${isRow ? css.isRow : ''}`} aria-label={of}>
    {colours.map(([colour, label]) => (
      <button
        key={colour}
        type="button"
        title={label}
        aria-pressed={colour === current.toLowerCase()}
        class={css.swatch}
        style={{ background: colour }}
        onClick={() => onChange(colour)}
      />
    ))}
    {isFree && (
      <OwnColour
        current={current}
        isOn={!colours.some(([colour]) => colour === current.toLowerCase())}
        onChange={onChange}
      />
    )}
  </fieldset>
);

interface OwnColourProps extends Pick<SwatchesProps, 'current' | 'onChange'> {
  /**
   * True when no listed colour equals `current`, which then becomes the background of the label.
   */
  isOn: boolean;
}

const OwnColour = ({ current, isOn, onChange }: OwnColourProps) => (
  <label
    class={`${css.swatch} ${css.own} ${isOn ? css.isOwn : ''}`}
    style={isOn ? { background: current } : {}}
  >
    <input
      type="color"
      aria-label="Custom color"
      value={current}
      onInput={({ currentTarget }) => onChange(currentTarget.value)}
    />
  </label>
);
