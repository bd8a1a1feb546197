import type { Project } from '../../core/record/project';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';

/** The week in which a song or project will be released. 0 if none is set. */
export function soundifyScheduledWeek(
  item: Partial<Pick<Song | Project, 'status' | 'scheduledReleaseWeek' | 'releasedWeek'>>,
): number {
  return item.scheduledReleaseWeek || (item.status === 'scheduled' ? releaseWeekOf(item) : 0);
}

export function soundifyCountdown(weeks: number): string {
  if (weeks <= 0) return 'Releasing this week';
  return `Releases in ${weeks} ${weeks === 1 ? 'week' : 'weeks'}`;
}
