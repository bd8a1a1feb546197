const GAP = 14;
const EDGE = 12;
/** Keeps the phone's status bar and the game's top bar free. */
const HIGHEST = 60;
const LOWEST = 200;

interface Span {
  top: number;
  height: number;
}

/**
 * The top of a card that explains `target`. It stands on the preferred side, unless it would cover the target there and
 * not on the other side.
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
  // The buttons of the card must stay on the screen, even if it covers the target.
  return Math.min(below, screen - LOWEST, screen - EDGE - card);
}
