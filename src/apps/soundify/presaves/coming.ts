import { canComeOut, isScheduled } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import type { Destination } from '../way';

/** A release of the player with a date. */
export type Coming = { week: number; to: Destination } & (
  | { isAlbum: true; work: Project }
  | { isAlbum: false; work: Song }
);

/** Albums first, then singles, each in the order of the career. */
export function datedReleases(): Coming[] {
  const albums = state.projects
    .filter((album) => canComeOut(album) && album.scheduledReleaseWeek)
    .map(
      (work): Coming => ({
        isAlbum: true,
        work,
        week: work.scheduledReleaseWeek!,
        to: ['albumPresave', { id: work.id }],
      }),
    );
  const singles = state.songs.filter(isScheduled).map(
    (work): Coming => ({
      isAlbum: false,
      work,
      week: soundifyScheduledWeek(work),
      to: ['singlePresave', { id: work.id }],
    }),
  );
  return [...albums, ...singles];
}

/** False for a release that was held back after its date. */
export const isAhead = ({ week }: Coming): boolean => week >= state.week;

/** The earliest first. */
export const comingReleases = (): Coming[] =>
  datedReleases()
    .filter(isAhead)
    .sort((one, other) => one.week - other.week);

export const weeksUntil = (week: number): number => Math.max(0, week - state.week);

/** An album without a cover shows that of its first song. */
export const comingCover = ({ isAlbum, work }: Coming): string | null =>
  work.coverArt || (isAlbum && state.songs.find(({ project }) => project === work.id)?.coverArt) || null;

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
