/*
 * Gathers releases, awards, tours and festival appearances from the state into one sorted list,
 * which the timeline page and the search share. Each source is brought into the same shape, with
 * week 0 where it has none; only then are events without a usable year dropped and the rest
 * sorted. `yearsOf` merely removes repeats, so its years are newest first only if it is given
 * events in that order.
 */
import { count } from '../../core/numbers';
import { isReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { fesById } from '../../live/festivals/catalogue.data';
import { cvtGameReleaseYear } from '../../music/release/release-date';
import { openApp } from '../../shell/phone/open-app';
import { way } from './way';

export interface WikiTimelineEvent {
  year: number;
  /** Orders the events of a year. 0 if the week isn't known. */
  week: number;
  type: 'Release' | 'Project' | 'Award' | 'Tour' | 'Cancelled tour' | 'Festival';
  title: string;
  /**
   * Absent for tours and festivals, whose rows then lead nowhere.
   */
  go?: () => unknown;
}

/**
 * Settles the order of events in the same week. It is made once, since a sort compares many times.
 */
const inTheirOrder = new Intl.Collator();

/** Everything that happened in the career, newest first. */
export function timelineEvents(): WikiTimelineEvent[] {
  const events: WikiTimelineEvent[] = [
    ...releasedSongs().map((song) => ({
      year: cvtGameReleaseYear(song),
      week: releaseWeekOf(song),
      type: 'Release' as const,
      title: song.title || 'Untitled track',
      go: () => way.visit('work', { kind: 'song', id: song.id }),
    })),
    ...state.projects.filter(isReleased).map((project) => ({
      year: cvtGameReleaseYear(project),
      week: releaseWeekOf(project),
      type: 'Project' as const,
      title: project.title || 'Untitled project',
      go: () => way.visit('work', { kind: 'project', id: project.id }),
    })),
    ...state.myAwards.map(({ year, category }) => ({
      year: count(year),
      week: 0,
      type: 'Award' as const,
      title: category || 'Award win',
      go: () => openApp('Awards'),
    })),
    ...state.tourHistory.map((tour) => ({
      year: count(tour.year),
      week: 'week' in tour ? count(tour.week) : 0,
      type: tour.cancelled ? ('Cancelled tour' as const) : ('Tour' as const),
      title: tour.name || tour.type || 'Tour',
    })),
    ...state.fes.entries
      .filter(({ status }) => status === 'performed' || status === 'flopped')
      .map(({ fid, year }) => {
        // A saved festival may be missing from the catalogue. Its id then serves as the title, and
        // week 0 puts it behind the dated events of its year.
        const festival = fesById(fid);
        return {
          year: count(year),
          week: festival?.eventWeek ?? 0,
          type: 'Festival' as const,
          title: festival?.name || fid || 'Festival appearance',
        };
      }),
  ];
  // An unknown year counts as 0 and falls out here. Years and weeks run downwards, titles upwards:
  // in 2024, a song of week 3 precedes one of week 2, and an award with week 0 follows both.
  return events
    .filter(({ year }) => year >= 1900)
    .sort(
      (one, other) =>
        other.year - one.year || other.week - one.week || inTheirOrder.compare(one.title, other.title),
    );
}

/** Newest first. */
export const yearsOf = (events: readonly WikiTimelineEvent[]): number[] => [
  ...new Set(events.map(({ year }) => year)),
];
