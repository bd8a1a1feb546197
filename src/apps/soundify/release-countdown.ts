import { orZero } from '../../core/numbers';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';

/** The week in which a song or project will come out; 0 when none is set. */
export function soundifyScheduledWeek(item: Partial<Song | Project>): number {
  return orZero(item.scheduledReleaseWeek || (item.status === 'scheduled' && item.releasedWeek));
}

export function soundifyCountdown(weeks: number): string {
  if (weeks <= 0) return 'Releasing this week';
  return `Releases in ${weeks} ${weeks === 1 ? 'week' : 'weeks'}`;
}
