/**
 * Sorts a concert's hype into four moods, each with its words and colour.
 */
interface Mood {
  above: number;
  says: string;
  colour: string;
}

/**
 * Keep the bounds ascending: the last one strictly below the hype wins, so 50 is still Cooling and
 * 51 is Hyped.
 */
const MOODS: readonly [Mood, ...Mood[]] = [
  { above: Number.NEGATIVE_INFINITY, says: '💀 Losing Crowd', colour: '#b91c1c' },
  { above: 25, says: '😐 Cooling', colour: 'linear-gradient(90deg, #f59e0b, #ef4444)' },
  { above: 50, says: '⚡ Hyped', colour: 'linear-gradient(90deg, #3b82f6, #8b5cf6)' },
  { above: 80, says: '🔥 On Fire', colour: '#4ade80' },
];

/** How the audience feels at this hype. */
export const moodOf = (hype: number): Mood => MOODS.findLast(({ above }) => hype > above) ?? MOODS[0];
