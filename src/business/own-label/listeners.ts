import type { RosterArtist } from '../../core/record/own-label';

/**
 * How many people hear the label's artists in a month. Many hear several of them, and the more artists there are, the
 * more fans they share.
 */
export function lblUniqueMonthlyListeners({
  roster,
}: {
  roster: readonly Pick<RosterArtist, 'monthly'>[];
}): number {
  const most = roster.map(({ monthly }) => Math.max(0, monthly || 0)).sort((one, other) => other - one);
  const crowd = 0.012 * Math.max(0, most.length - 4);
  const together = most.reduce((sum, monthly, place) => {
    const overlap = Math.min(0.62, 0.12 + 0.045 * place + crowd);
    return sum + monthly * (1 - overlap);
  }, 0);
  return Math.floor(together);
}
