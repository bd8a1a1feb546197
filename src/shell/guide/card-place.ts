const GAP = 14;
const EDGE = 12;
/** The status bar and the game's own stay free. */
const HIGHEST = 60;
const LOWEST = 200;

interface Span {
  top: number;
  height: number;
}

/**
 * The upper edge of a card that explains `target`: on the side it prefers, or on the other one where only that leaves
 * the target free.
 */
export function cardTop(target: Span, card: number, screen: number, prefers: 'bottom' | 'top'): number {
  const below = target.top + target.height + GAP;
  const above = target.top - GAP - card;
  const fits = {
    bottom: below <= screen - LOWEST && below + card <= screen - EDGE,
    top: above >= HIGHEST,
  };
  const other = prefers === 'bottom' ? 'top' : 'bottom';
  const side = fits[prefers] || !fits[other] ? prefers : other;
  if (side === 'top') return Math.max(above, HIGHEST);
  // Its buttons are always within reach, even over the target.
  return Math.min(below, screen - LOWEST, screen - EDGE - card);
}
