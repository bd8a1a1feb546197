import { weekOfMonth } from '../../../core/calendar';
import { sumOf } from '../../../core/numbers';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';
import { usualGenre } from '../../../data/genres';
import { shownSongs } from '../artist/releases';
import { playsOf, weeklyPlaysOf } from '../plays';

/** The results of the player's songs on Soundify, without hidden songs. */
export function soundifyStats() {
  const songs = shownSongs();
  return {
    listeners: state.listeners || 0,
    streams: sumOf(songs, playsOf),
    monthlyStreams: 4 * sumOf(songs, weeklyPlaysOf),
    revenue: earnedThisYear(),
    subscribers: state.fans,
    newSubscribers: Math.floor(state.fans * 0.05),
  };
}

/** The income of the year, without the current week, which hasn't earned anything yet. */
function earnedThisYear(): number {
  const weeks = 4 * state.date.getMonth() + weekOfMonth(state.week) - 1;
  return weeks > 0 ? sumOf(state.financialHistory.slice(-weeks), (income) => income) : 0;
}

/** The most frequent genre among released songs. If several are equal, the first one. */
export function getPlayerDominantGenre(): string {
  const counts = new Map<string, number>();
  for (const { genre } of releasedSongs()) {
    const name = usualGenre(genre);
    if (name) counts.set(name, (counts.get(name) ?? 0) + 1);
  }
  const most = Math.max(...counts.values());
  return [...counts].find(([, count]) => count === most)?.[0] ?? (state.genre || '—');
}

/**
 * The monthly listeners at the end of each week, the oldest first. For weeks before these were counted, the weekly
 * reports are used.
 */
export function listenersByWeek(): { week: number; listeners: number }[] {
  const { soundifyWeeks: counted, weeklyReportHistory: reports } = state;
  const first = counted[0]?.week ?? Number.POSITIVE_INFINITY;
  return [...reports.filter(({ week }) => week < first), ...counted];
}
