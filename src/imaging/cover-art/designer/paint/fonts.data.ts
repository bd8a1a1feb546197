/**
 * Lists the fonts a cover text can have, each with a chain of families from which the first
 * available one is drawn. fontPreset looks a text's font up by id, after translating older family
 * names through the second table, whose keys must therefore be ids of the first. fontText then
 * joins width and families with the text's own size, weight and slant into one font string.
 */
interface CoverFont {
  /**
   * Layers refer to the font by this value, so a layer whose id is renamed here falls back to the
   * first font, unless the second table maps it.
   */
  id: string;
  label: string;
  /** Fonts of the game come last, for phones that lack the others. */
  families: string;
  /**
   * Goes into the font string as a keyword. With 'extra-condensed', text-line.ts also swaps
   * ordinary spaces for wider ones, which changes the measured width.
   */
  width?: 'extra-condensed' | 'condensed' | 'expanded';
  /** Whether choosing the font turns bold on or off. */
  bold?: boolean;
}

/**
 * The first entry is the fallback for unknown names, so moving another font to the top changes how
 * such texts look.
 */
export const COVER_FONTS: readonly CoverFont[] = [
  { id: 'nunito', label: 'Nunito', families: '"Nunito Variable", Nunito, sans-serif' },
  { id: 'system', label: 'System', families: 'sans-serif' },
  {
    id: 'black',
    label: 'Black',
    families: '"Arial Black", sans-serif-black, "Archivo Variable", sans-serif',
    width: 'expanded',
    bold: true,
  },
  {
    id: 'display',
    label: 'Display',
    families: 'Impact, sans-serif-black, sans-serif-condensed, "Archivo Variable", sans-serif',
    width: 'extra-condensed',
    bold: true,
  },
  {
    id: 'condensed',
    label: 'Condensed',
    families: '"Roboto Condensed", sans-serif-condensed, "Archivo Variable", sans-serif',
    width: 'condensed',
  },
  {
    id: 'light',
    label: 'Light',
    families: 'sans-serif-light, sans-serif-thin, "Archivo Variable", sans-serif',
    bold: false,
  },
  {
    id: 'rounded',
    label: 'Rounded',
    families: 'ui-rounded, "Arial Rounded MT Bold", "Nunito Variable", sans-serif',
  },
  {
    id: 'serif',
    label: 'Editorial',
    families: 'Georgia, "Noto Serif", "Playfair Display Variable", serif',
  },
  { id: 'mono', label: 'Mono', families: '"Courier New", "Space Mono", monospace' },
  {
    id: 'typewriter',
    label: 'Typewriter',
    families: '"American Typewriter", "Special Elite", monospace',
    bold: false,
  },
  {
    id: 'script',
    label: 'Script',
    families: '"Brush Script MT", "Segoe Script", Pacifico, cursive',
    bold: false,
  },
  {
    id: 'hand',
    label: 'Hand',
    families: '"Marker Felt", "Comic Sans MS", casual, "Permanent Marker", cursive',
    bold: false,
  },
  { id: 'fantasy', label: 'Fantasy', families: 'Papyrus, UnifrakturCook, fantasy' },
];

/** Font families that a text may name instead, by the font that stands for them. */
export const COVER_FONT_LEGACY: Readonly<Record<string, readonly string[]>> = {
  nunito: ['Nunito'],
  black: ['Arial Black'],
  display: ['Impact', 'Copperplate'],
  condensed: ['Futura'],
  system: ['Avenir Next', 'Trebuchet MS', 'Verdana', 'Tahoma', 'Gill Sans'],
  serif: ['Rockwell', 'Georgia', 'Didot', 'Bodoni 72', 'Hoefler Text', 'Palatino', 'serif'],
  typewriter: ['American Typewriter'],
  mono: ['Courier New', 'Menlo'],
  script: ['Brush Script MT', 'Snell Roundhand', 'Apple Chancery', 'Segoe Script'],
  hand: ['Lucida Handwriting', 'Bradley Hand', 'Marker Felt', 'Chalkboard SE', 'Noteworthy'],
  fantasy: ['Papyrus', 'Herculanum'],
};
