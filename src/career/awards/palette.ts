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
