/**
 * Looks up an event's icon, accent colour and tags by its id, and turns a buzz figure into a named
 * and coloured rank. Both are plain lookups that change no state.
 */
interface Look {
  icon: string;
  accent: string;
  tags: readonly string[];
}

const LOOKS: Partial<Record<string, Look>> = {
  met_gala: { icon: 'crown', accent: '#c084fc', tags: ['Fashion', 'Black Tie', 'Icon'] },
  charity_ball: { icon: 'gem', accent: '#60a5fa', tags: ['Charity', 'High Society', 'Formal'] },
  fashion_week: { icon: 'shirt', accent: '#f472b6', tags: ['Paris', 'Front Row', 'Paparazzi'] },
  afterparty: { icon: 'champagne-glasses', accent: '#f87171', tags: ['VIP', 'Nightlife', 'Exclusive'] },
};
const ANY: Look = { icon: 'star', accent: '#bf953f', tags: ['Exclusive'] };

/**
 * Callers needn't check the id first, since one without an entry gets the gold star.
 */
export const lookOf = (eventId: string): Look => LOOKS[eventId] ?? ANY;

/** The rank in society, by buzz. */
export function socialRank(buzz: number): { name: string; colour: string } {
  // The limits are exclusive and tested from the top: 5,000 buzz is still 'A-Lister' and 200 still
  // 'Rising Star'.
  if (buzz > 5_000) return { name: 'Global Icon', colour: '#fbbf24' };
  if (buzz > 1_000) return { name: 'A-Lister', colour: '#d4af37' };
  if (buzz > 200) return { name: 'Local Celeb', colour: '#94a3b8' };
  return { name: 'Rising Star', colour: '#9ca3af' };
}
