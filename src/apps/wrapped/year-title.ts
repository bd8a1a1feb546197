interface YearTitle {
  title: string;
  color: string;
  bg: string;
}

const between = (edge: string, middle: string): string => `linear-gradient(135deg,${edge},${middle},${edge})`;

type IsEarned = (streams: number, hits: number, awards: number) => boolean;

/** The first one that the year has earned is its title. */
const TITLES: readonly [isEarned: IsEarned, title: string, color: string, edge: string][] = [
  [
    (streams, _hits, awards) => awards >= 5 && streams >= 100_000_000,
    '👑 Legend of the Year',
    '#ffd700',
    '#7a5c00',
  ],
  [(_streams, hits, awards) => awards >= 3 && hits >= 5, '🏆 Artist of the Year', '#fbbf24', '#5c4200'],
  [(streams) => streams >= 500_000_000, '🌊 Streaming Titan', '#38bdf8', '#003050'],
  [(streams) => streams >= 100_000_000, '🔥 Certified Star', '#f97316', '#431400'],
  [(_streams, hits) => hits >= 3, '💥 Hit Machine', '#a78bfa', '#2d0060'],
  [(streams) => streams >= 10_000_000, '⚡ Rising Force', '#4ade80', '#002810'],
  [(streams) => streams >= 1_000_000, '🌱 Breakthrough Artist', '#86efac', '#001a08'],
  [() => true, '🎤 The Grind is Real', '#94a3b8', '#111'],
];

/** What kind of year it was: by the streams and hits of the career, and the awards of the year. */
export function getArtistYearTitle(streams: number, hits: number, awards: number): YearTitle {
  const [, title, color, edge] = TITLES.find(([isEarned]) => isEarned(streams, hits, awards))!;
  return { title, color, bg: between(edge, color) };
}
