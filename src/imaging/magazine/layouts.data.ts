/** The style of a text in a layout. */
export interface Type {
  isItalic?: boolean;
  weight: number;
  size: number;
  font: FontName;
}

export type FontName =
  'Nunito' | 'Georgia' | 'Didot' | 'Impact' | 'Courier New' | 'Helvetica' | 'Arial Black' | 'Arial';

interface Layout {
  masthead: Type;
  name: Type & { step: number; top: number };
  headline: Type & { step: number; lines: number };
}

const HEADLINE = { weight: 900, size: 29, font: 'Nunito', step: 40, lines: 3 } as const;
const NAME = { weight: 900, size: 74, font: 'Georgia', step: 80, top: 910 } as const;

/** Positions are for a cover of 1080 × 1350 pixels. */
export const LAYOUTS = {
  Editorial: { masthead: { weight: 900, size: 86, font: 'Georgia' }, name: NAME, headline: HEADLINE },
  Minimal: {
    masthead: { weight: 300, size: 78, font: 'Helvetica' },
    name: { weight: 300, size: 64, font: 'Helvetica', step: 72, top: 930 },
    headline: { ...HEADLINE, step: 34, lines: 2 },
  },
  'High Fashion': {
    masthead: { isItalic: true, weight: 500, size: 92, font: 'Didot' },
    name: { ...NAME, isItalic: true, weight: 500, size: 78, font: 'Didot' },
    headline: HEADLINE,
  },
  'Bold Type': {
    masthead: { weight: 900, size: 108, font: 'Impact' },
    name: { ...NAME, size: 105, font: 'Impact' },
    headline: HEADLINE,
  },
  Archive: {
    masthead: { weight: 900, size: 75, font: 'Courier New' },
    name: { ...NAME, size: 66, font: 'Courier New' },
    headline: { ...HEADLINE, weight: 700, size: 26, font: 'Courier New' },
  },
  Neon: { masthead: { weight: 900, size: 84, font: 'Arial' }, name: NAME, headline: HEADLINE },
  Monochrome: { masthead: { weight: 900, size: 90, font: 'Helvetica' }, name: NAME, headline: HEADLINE },
  Tabloid: {
    masthead: { weight: 900, size: 112, font: 'Impact' },
    name: { ...NAME, size: 105, font: 'Impact', step: 105 },
    headline: HEADLINE,
  },
  Luxury: { masthead: { weight: 700, size: 88, font: 'Georgia' }, name: NAME, headline: HEADLINE },
  'Split Cover': { masthead: { weight: 900, size: 82, font: 'Arial' }, name: NAME, headline: HEADLINE },
} as const satisfies Record<string, Layout>;

export type LayoutName = keyof typeof LAYOUTS;
export const LAYOUT_NAMES = Object.keys(LAYOUTS) as LayoutName[];

/** The layout with this name, or the default if a stored issue names an unknown one. */
export const layoutOf = (name: string): Layout =>
  Object.hasOwn(LAYOUTS, name) ? LAYOUTS[name as LayoutName] : LAYOUTS.Editorial;

/** Phones lack most of these fonts. The game's own fonts replace those with a strong character. */
export const FAMILIES: Readonly<Record<FontName, string>> = {
  Nunito: '"Nunito Variable", Nunito, sans-serif',
  Georgia: 'Georgia, serif',
  Didot: 'Didot, "Times New Roman", serif',
  Impact: 'Impact, "Archivo Variable", "Arial Black", sans-serif',
  'Courier New': '"Courier New", monospace',
  Helvetica: 'Helvetica, Arial, sans-serif',
  'Arial Black': '"Arial Black", "Archivo Variable", Impact, sans-serif',
  Arial: 'Arial, sans-serif',
};

/** The font width that makes a replacement look like the original. */
export const WIDTHS: Partial<Record<FontName, string>> = {
  Impact: 'extra-condensed',
  'Arial Black': 'expanded',
};
