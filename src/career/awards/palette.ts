/** The colours of a show. */
export interface AwardPalette {
  accent: string;
  /** The background of a page. */
  bg: string;
}

const night = (top: string, middle: string): string =>
  `radial-gradient(ellipse at 50% 0%, ${top}, ${middle} 60%, #000)`;

const GOLD: AwardPalette = { accent: '#ffd700', bg: night('#1e1200', '#0a0700') };

const _AW: Readonly<Record<string, AwardPalette>> = {
  grammy: GOLD,
  vma: { accent: '#c084fc', bg: night('#08001f', '#040010') },
  billboard: { accent: '#38bdf8', bg: night('#001428', '#000b18') },
};

/** The colours of this show, or gold if it has none. */
export const _aw = (showId: string): AwardPalette => _AW[showId] ?? GOLD;

/** The light behind the trophy. It differs from show to show. */
const LIGHTS: Readonly<Record<string, string>> = {
  vma: '#7a35e8',
  billboard: '#0b74c9',
  bet: '#b3261c',
  ama: '#0c8f86',
  ihart: '#c01f6a',
};
export const lightOf = (showId: string): string => LIGHTS[showId] ?? '#a86a10';
