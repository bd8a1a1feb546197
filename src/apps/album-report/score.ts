/** What the score of an album is made of. */
export interface Scored {
  /** The mean quality of its tracks. */
  quality: number;
  streams: number;
  hits: number;
  flops: number;
  /** The best place of one of its songs on the Hot 100. */
  peak: number | null;
}

/** One of the amounts that make up the score. */
export interface Term {
  name: string;
  points: number;
  /** The most that this term can add. A penalty has no limit. */
  most?: number;
  colour: string;
}

const FULL_STREAMS = 5_000_000;
const LEAST = 20;

/** The score of an album from 20 to 100, and its terms as the card shows them. */
export function scoreOf({ quality, streams, hits, flops, peak }: Scored): { score: number; terms: Term[] } {
  const streamScore = Math.min(40, Math.round((streams / FULL_STREAMS) * 40));
  const hitBonus = Math.min(20, 8 * hits);
  const chartBonus = peak === null ? 0 : Math.max(0, 15 - peak);
  const penalty = 5 * flops;
  const sum = quality * 0.45 + streamScore * 0.25 + hitBonus + chartBonus - penalty;
  return {
    score: Math.min(100, Math.max(LEAST, Math.round(sum))),
    terms: [
      { name: 'Song Quality', points: Math.round(quality * 0.45), most: 45, colour: '#a855f7' },
      { name: 'Stream Impact', points: Math.round(streamScore * 0.25), most: 10, colour: '#3b82f6' },
      { name: 'Hit Bonus', points: hitBonus, most: 20, colour: '#4ade80' },
      { name: 'Chart Bonus', points: chartBonus, most: 15, colour: '#fbbf24' },
      { name: 'Flop Penalty', points: -penalty || 0, colour: '#f87171' },
    ],
  };
}

/** From 1 to 5 in halves. */
export const starsFor = (score: number): number => Math.round(score / 10) / 2;

export interface Verdict {
  /** The lowest score with this verdict. */
  from: number;
  name: string;
  colour: string;
}

/** The best one first. */
export const VERDICTS: readonly [Verdict, ...Verdict[]] = [
  { from: 90, name: 'Universal Acclaim', colour: '#4ade80' },
  { from: 80, name: 'Generally Favorable', colour: '#4ade80' },
  { from: 65, name: 'Mixed Reviews', colour: '#fbbf24' },
  { from: 50, name: 'Below Average', colour: '#f87171' },
  { from: 0, name: 'Critically Panned', colour: '#f87171' },
];

export const verdictOn = (score: number): Verdict =>
  VERDICTS.find(({ from }) => score >= from) ?? VERDICTS[0];
