/** A way to write the artist's name. */
export interface TunixFontChoice {
  label: string;
  /** CSS font families, in the order in which the browser tries them. */
  family: string;
  weight: number;
  style: 'normal' | 'italic';
  /** The font has a single weight, which is heavy enough. Browsers would smear it to make it heavier. */
  isBlack?: true;
}

const face = (label: string, family: string, weight: number, style: 'normal' | 'italic' = 'normal') => ({
  label,
  family,
  weight,
  style,
});

/** Careers store the place of a font in this list, so the order never changes. */
export const GAME_FONTS: readonly TunixFontChoice[] = [
  face('Archivo Sans', '"Archivo Variable", Arial, sans-serif', 900),
  face('Classic', 'Georgia, serif', 700),
  face('Editorial', 'Georgia, serif', 400, 'italic'),
  face('Nunito', '"Nunito Variable", Arial, sans-serif', 600),
  { ...face('Heavy', '"Archivo Black", "Archivo Variable", Arial, sans-serif', 900), isBlack: true },
  face('Mono', '"Courier New", monospace', 700),
  face('System Sans', 'system-ui, sans-serif', 700),
  face('Rounded Nunito', '"Nunito Variable", Arial, sans-serif', 900),
  face('Slanted', '"Archivo Variable", Arial, sans-serif', 800, 'italic'),
  face('Book Serif', '"Times New Roman", serif', 400),
  face('Typewriter', '"Courier New", monospace', 400),
  face('Script', 'cursive', 400),
  face('Humanist', '"Trebuchet MS", sans-serif', 700),
  face('Modern Serif', 'Palatino, "Book Antiqua", serif', 700),
  face('Display Sans', 'Impact, "Arial Black", sans-serif', 900),
  face('Clean Sans', 'Verdana, sans-serif', 400),
];

/** This font needs air between its letters, unless the player chooses another spacing. */
export const AIRY_FONT = 6;
