import type { ChartSong, ChartWeek } from '../../../core/record/chart';
import { chartRowKey } from '../../../world/charts/standing';
import type { ChartOccasion } from './chart-stories.data';

export type Chart = ChartWeek<ChartSong>;

interface Moment {
  occasion: ChartOccasion;
  /** How many weeks in a row the song has been number 1. 0 if that isn't known. */
  weeks: number;
  /** The other song in the story: the last number 1, the new one, or else the one next to it on the chart. */
  rival: ChartSong | undefined;
}

/** What happened to a song in this week's chart. `before` holds earlier charts, the latest first. */
export function momentOf(row: ChartSong, chart: Chart, before: readonly Chart[]): Moment {
  const weeks = weeksOnTop(row, before);
  const occasion = occasionOf(row, weeks, before);
  const next = nextTo(row, chart);
  const isOwn = (other: ChartSong | undefined) =>
    other?.artist === row.artist && other.isPlayer === row.isPlayer;

  if (TAKES_TOP.includes(occasion)) {
    const rival = before[0]?.[0];
    return { weeks, rival, occasion: isOwn(rival) ? 'ownSuccessor' : occasion };
  }
  if (occasion === 'losesTop' && !isOwn(chart[0])) return { weeks, rival: chart[0], occasion };
  if (!isOwn(next)) return { weeks, rival: next, occasion: occasion === 'losesTop' ? 'slips' : occasion };
  return { weeks, rival: next, occasion: row.rank === 1 ? 'firstAndSecond' : 'besideOwnSong' };
}

const TAKES_TOP: readonly ChartOccasion[] = ['opensOnTop', 'climbsToTop', 'backOnTop'];

/** The song one place above. For number 1, the song below. */
export const nextTo = ({ rank }: ChartSong, chart: Chart): ChartSong | undefined =>
  chart[rank === 1 ? 1 : Number(rank) - 2];

export const isSame = (one: ChartSong, other: ChartSong): boolean => chartRowKey(one) === chartRowKey(other);

function occasionOf(row: ChartSong, weeks: number, before: readonly Chart[]): ChartOccasion {
  const { lastRank } = row;
  const rank = Number(row.rank);
  if (before.length === 0) return 'stands';
  const isNew = row.streams <= row.weeklyStreams;
  if (!lastRank) return isNew ? (rank === 1 ? 'opensOnTop' : 'arrives') : 'returns';
  if (rank === 1) {
    if (lastRank > 1) {
      return before.some((chart) => chart[0] && isSame(chart[0], row)) ? 'backOnTop' : 'climbsToTop';
    }
    if (weeks === 0) return 'leadsOn';
    if (weeks === 2) return 'secondWeek';
    if (weeks < 5) return 'holdsTop';
    return weeks < 9 ? 'longLead' : 'endlessLead';
  }
  if (lastRank === rank) return rank === 2 ? 'holdsSecond' : 'holds';
  if (lastRank > rank) return 'climbs';
  return lastRank === 1 ? 'losesTop' : 'slips';
}

/** Returns 0 if the start of a long time at number 1 is no longer known, because old charts aren't kept. */
function weeksOnTop(row: ChartSong, before: readonly Chart[]): number {
  const others = before.findIndex((chart) => !(chart[0] && isSame(chart[0], row)));
  const weeks = (others < 0 ? before.length : others) + 1;
  return others >= 0 || row.weeksOnChart === weeks ? weeks : 0;
}
