interface Mood {
  above: number;
  says: string;
  /** When a song is over. */
  applause: string;
  colour: string;
}

const MOODS: readonly [Mood, ...Mood[]] = [
  {
    above: Number.NEGATIVE_INFINITY,
    says: '💀 Losing Crowd',
    applause: 'Hardly anybody claps.',
    colour: '#b91c1c',
  },
  { above: 25, says: '😐 Cooling', applause: 'They clap politely.', colour: '#f59e0b' },
  { above: 50, says: '⚡ Hyped', applause: 'They cheer.', colour: '#8b5cf6' },
  { above: 80, says: '🔥 On Fire', applause: 'They roar for more.', colour: '#4ade80' },
];

/** What a crowd of this hype is like. */
export const moodOf = (hype: number): Mood => MOODS.findLast(({ above }) => hype > above) ?? MOODS[0];
