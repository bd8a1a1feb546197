import type { ChartSong, ChartWeek } from '../../core/record/chart';

/** Who changed places with the player's highest song this week: of each kind the one that now stands nearest. */
export interface Passing {
  song: ChartSong;
  passed?: ChartSong;
  passedBy?: ChartSong;
}

export function passingOn(chart: ChartWeek<ChartSong>): Passing | null {
  const song = chart.find(({ isPlayer }) => isPlayer);
  if (!song) return null;
  const place = chart.indexOf(song);
  // Whoever comes from outside passes everybody below.
  const last = song.lastRank || Number.POSITIVE_INFINITY;
  const stood = ({ isPlayer, lastRank }: ChartSong) => (isPlayer ? 0 : lastRank || 0);
  return {
    song,
    passed: chart.slice(place + 1).find((other) => stood(other) > 0 && stood(other) < last),
    passedBy: chart.slice(0, place).findLast((other) => stood(other) > last),
  };
}
