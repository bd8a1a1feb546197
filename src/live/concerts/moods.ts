interface Mood {
  above: number;
  says: string;
  /** Shouts after a song. After the next song, the same mood uses other words. */
  applause: readonly string[];
  colour: string;
}

const MOODS: readonly [Mood, ...Mood[]] = [
  {
    above: Number.NEGATIVE_INFINITY,
    says: '💀 Losing Crowd',
    applause: ['Hardly anyone claps.', 'Someone coughs.'],
    colour: '#b91c1c',
  },
  { above: 25, says: '😐 Cooling', applause: ['They clap politely.', 'A few whistle.'], colour: '#f59e0b' },
  {
    above: 50,
    says: '⚡ Hyped',
    applause: ['They cheer.', 'They stamp their feet.', 'They want another.'],
    colour: '#8b5cf6',
  },
  {
    above: 80,
    says: '🔥 On Fire',
    applause: ['They roar for more.', 'They chant your name.', 'The house shakes.'],
    colour: '#4ade80',
  },
];

export const moodOf = (hype: number): Mood => MOODS.findLast(({ above }) => hype > above) ?? MOODS[0];

export const applauseAfter = (song: number, hype: number): string => wordsFor(song, moodOf(hype).applause);

/** Never uses the same words twice in a row. */
export const wordsFor = (song: number, words: readonly string[]): string => words[song % words.length]!;
