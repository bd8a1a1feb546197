import type { ChartSong, ChartWeek } from '../../core/record/chart';

/**
 * The artists who changed places with the player's best song this week. Of those it passed and those that passed it,
 * only the nearest.
 */
export interface Passing {
  song: ChartSong;
  passed?: ChartSong;
  passedBy?: ChartSong;
}

export function passingOn(chart: ChartWeek<ChartSong>): Passing | null {
  const song = chart.find(({ isPlayer }) => isPlayer);
  if (!song) return null;
  const place = chart.indexOf(song);
  // A song that is new on the chart has passed everybody below it.
  const last = song.lastRank || Number.POSITIVE_INFINITY;
  const stood = ({ isPlayer, lastRank }: ChartSong) => (isPlayer ? 0 : lastRank || 0);
  return {
    song,
    passed: chart.slice(place + 1).find((other) => stood(other) > 0 && stood(other) < last),
    passedBy: chart.slice(0, place).findLast((other) => stood(other) > last),
  };
}
