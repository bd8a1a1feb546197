import type { ChartPoint, ChartStanding } from './release';

type Run = Pick<ChartStanding, 'chartRun' | 'earlierRun'>;
/** A song or an album, or its row on a chart. */
export type Charted = Pick<ChartStanding, 'peakRank' | 'bestRank'>;

/** Every week of a release on the chart, oldest first. */
export const wholeRun = ({ chartRun, earlierRun }: Run): readonly ChartPoint[] =>
  earlierRun ? [...readShort(earlierRun), ...chartRun] : chartRun;

/** The best rank in these weeks. */
export function bestRankOf(run: readonly ChartPoint[]): number | undefined {
  let best: number | undefined;
  for (const { rank } of run) if (rank > 0 && !(best! <= rank)) best = rank;
  return best;
}

/** The best place ever on a chart with this many places, or null. */
export function bestPlaceOf({ peakRank, bestRank }: Charted, places = 100): number | null {
  const never = Number.POSITIVE_INFINITY;
  const best = Math.min(peakRank || never, bestRank || never);
  return best <= places ? best : null;
}

export const wasInTop = (places: number, release: Charted): boolean => bestPlaceOf(release, places) !== null;

/** This many of the latest weeks are never written short. */
const RECENT = 4;

/**
 * Great songs are on the chart for decades. Their older weeks are written as text, which takes an eighth of the space:
 * "112:5,4,4;130:80" means weeks 112 to 114, and week 130.
 */
export function shortenRun(release: Run): void {
  const { chartRun, earlierRun } = release;
  if (chartRun.length <= 2 * RECENT) return;
  const older = writeShort(chartRun.splice(0, chartRun.length - RECENT));
  release.earlierRun = earlierRun ? `${earlierRun};${older}` : older;
}

function writeShort(run: readonly ChartPoint[]): string {
  let text = '';
  let next: number | undefined;
  for (const { week, rank } of run) {
    if (week === next) text += `,${rank}`;
    else text += `${text && ';'}${week}:${rank}`;
    next = week + 1;
  }
  return text;
}

const readShort = (text: string): ChartPoint[] =>
  text.split(';').flatMap((part) => {
    const [first, ranks = ''] = part.split(':');
    return ranks.split(',').map((rank, place) => ({ week: Number(first) + place, rank: Number(rank) }));
  });
