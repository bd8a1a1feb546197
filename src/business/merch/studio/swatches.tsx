/*
 * Draws one button per colour, marks the current one and reports a click to the parent, which
 * keeps the choice.
 */
import css from './studio.module.css';

interface SwatchesProps {
  colours: readonly (readonly [colour: string, label: string])[];
  current: string;
  /** What the colour is for, for screen readers. */
  of: string;
  onChange: (colour: string) => void;
}

/**
 * Only `current` is put in lower case, so the listed colours must be in lower case to match. They
 * also serve as keys and must not repeat.
 */
export const Swatches = ({ colours, current, of, onChange }: SwatchesProps) => (
  <fieldset class={css.swatches} aria-label={of}>
    {colours.map(([colour, label]) => (
      <button
        key={colour}
        type="button"
        title={label}
        aria-label={label}
        aria-pressed={colour === current.toLowerCase()}
        class={css.swatch}
        style={{ background: colour }}
        onClick={() => onChange(colour)}
      />
    ))}
  </fieldset>
);
