interface Mood {
  above: number;
  says: string;
  colour: string;
}

const MOODS: readonly [Mood, ...Mood[]] = [
  { above: Number.NEGATIVE_INFINITY, says: '💀 Losing Crowd', colour: '#b91c1c' },
  { above: 25, says: '😐 Cooling', colour: '#f59e0b' },
  { above: 50, says: '⚡ Hyped', colour: '#8b5cf6' },
  { above: 80, says: '🔥 On Fire', colour: '#4ade80' },
];

/** What a crowd of this hype is like. */
export const moodOf = (hype: number): Mood => MOODS.findLast(({ above }) => hype > above) ?? MOODS[0];
