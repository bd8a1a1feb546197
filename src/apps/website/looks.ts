/**
 * Holds the themes, accents, hero styles and fonts on offer, and turns the texts stored in a site
 * into values that can be drawn. The design page lists its buttons from these tables, and lookOf
 * replaces a stored text that does not fit with a default.
 */
interface Theme {
  /** The ground of the page, and of the cards on it. */
  background: string;
  card: string;
  name: string;
}

/**
 * The keys are what a site stores, so renaming one would send sites saved with it back to
 * dark-neon.
 */
export const THEMES = {
  'dark-neon': { background: '#0a0010', card: '#120018', name: 'Dark Neon' },
  midnight: { background: '#080c1a', card: '#0f1530', name: 'Midnight Blue' },
  golden: { background: '#0a0800', card: '#1a1200', name: 'Golden Hour' },
  chrome: { background: '#0d0d0d', card: '#1a1a1a', name: 'Chrome' },
  rose: { background: '#110008', card: '#1e000f', name: 'Rose Dark' },
  forest: { background: '#020d06', card: '#071a0c', name: 'Forest' },
} as const satisfies Record<string, Theme>;

/**
 * These are the colours on offer, but lookOf also keeps any other six-digit hex colour.
 */
export const ACCENTS = [
  ['#a855f7', 'Violet'],
  ['#3b82f6', 'Blue'],
  ['#ec4899', 'Pink'],
  ['#f59e0b', 'Amber'],
  ['#10b981', 'Green'],
  ['#ef4444', 'Red'],
  ['#06b6d4', 'Cyan'],
  ['#f97316', 'Orange'],
] as const;

export const HERO_STYLES = ['glassmorphism', 'minimal', 'bold', 'gradient'] as const;

export const FONTS = {
  modern: 'var(--font-sans)',
  elegant: 'Georgia, serif',
  brutal: 'Impact, "Archivo Black", sans-serif',
  tech: '"Courier New", monospace',
} as const;

type Stored = Record<'theme' | 'accentColor' | 'headerStyle' | 'font', string>;

/** The look of a site. A restored backup may hold any text, so unknown looks are replaced by the first ones. */
export const lookOf = ({ theme, accentColor, headerStyle, font }: Stored) => ({
  theme: oneOf(THEMES, theme) ?? THEMES['dark-neon'],
  accent: /^#[\da-f]{6}$/i.test(accentColor) ? accentColor : ACCENTS[0][0],
  hero: HERO_STYLES.find((style) => style === headerStyle) ?? HERO_STYLES[0],
  face: oneOf(FONTS, font) ?? FONTS.modern,
});

/**
 * Only own keys count. A stored text such as toString would otherwise find an inherited function
 * and be taken for a look.
 */
const oneOf = <Looks extends object>(looks: Looks, name: string): Looks[keyof Looks] | undefined =>
  Object.hasOwn(looks, name) ? looks[name as keyof Looks] : undefined;
