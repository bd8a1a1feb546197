/*
 * Turns a song's computed performance into display text: the tier alone, or the tier with icon and
 * badges.
 */
import type { Song } from '../../core/record/song';
import { computeSongPerformance, type SongPerformance } from './song-performance';

/** "PROJECTED FLOP". */
export const songPerformancePrimaryLabel = (song: Song): string => primaryLabel(computeSongPerformance(song));

/** "🟢 HIT · VIRAL HIT · FAN FAVORITE". */
export function songPerformanceLabel(song: Song): string {
  const { provisional, icon, label, secondary } = computeSongPerformance(song);
  const tier = icon ? `${icon} ${label}` : label;
  // The prefix comes before the icon, as in "PROJECTED 🟢 HIT". No badges follow it, because a
  // provisional performance has none.
  return (provisional ? 'PROJECTED ' : '') + [tier, ...secondary].join(' · ');
}

export function primaryLabel({ provisional, label }: SongPerformance): string {
  return provisional ? `PROJECTED ${label}` : label;
}
