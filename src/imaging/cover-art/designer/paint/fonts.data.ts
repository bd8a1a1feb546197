interface CoverFont {
  id: string;
  label: string;
  /** Fonts of the game come first, because phones lack most of the others. */
  families: string;
  width?: 'extra-condensed' | 'condensed' | 'expanded';
  /** Normal and bold. */
  weights?: readonly [number, number];
  /** Whether choosing the font turns bold on or off. */
  bold?: boolean;
}

export const COVER_FONTS: readonly CoverFont[] = [
  { id: 'nunito', label: 'Nunito', families: '"Nunito Variable", Nunito, sans-serif' },
  { id: 'system', label: 'System', families: 'sans-serif' },
  {
    id: 'black',
    label: 'Black',
    families: '"Archivo Variable", "Arial Black", sans-serif-black, sans-serif',
    width: 'expanded',
    bold: true,
  },
  {
    id: 'display',
    label: 'Display',
    families: '"Archivo Variable", Impact, sans-serif-black, sans-serif-condensed, sans-serif',
    width: 'extra-condensed',
    bold: true,
  },
  {
    id: 'condensed',
    label: 'Condensed',
    families: '"Archivo Variable", "Roboto Condensed", sans-serif-condensed, sans-serif',
    width: 'condensed',
    weights: [400, 650],
  },
  {
    id: 'light',
    label: 'Light',
    families: '"Archivo Variable", sans-serif-light, sans-serif-thin, sans-serif',
    weights: [200, 500],
    bold: false,
  },
  {
    id: 'rounded',
    label: 'Rounded',
    families: '"Fredoka Variable", ui-rounded, "Arial Rounded MT Bold", sans-serif',
    weights: [400, 700],
  },
  {
    id: 'serif',
    label: 'Editorial',
    families: '"Playfair Display Variable", Georgia, "Noto Serif", serif',
  },
  { id: 'mono', label: 'Mono', families: '"Space Mono", "Courier New", monospace', weights: [400, 700] },
  {
    id: 'typewriter',
    label: 'Typewriter',
    families: '"Special Elite", "American Typewriter", monospace',
    bold: false,
  },
  {
    id: 'script',
    label: 'Script',
    families: 'Pacifico, "Brush Script MT", "Segoe Script", cursive',
    bold: false,
  },
  {
    id: 'hand',
    label: 'Hand',
    families: '"Permanent Marker", "Marker Felt", "Comic Sans MS", casual, cursive',
    bold: false,
  },
  { id: 'fantasy', label: 'Fantasy', families: 'UnifrakturCook, Papyrus, fantasy', weights: [700, 700] },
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
