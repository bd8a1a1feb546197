import { monthAndYear } from '../../core/calendar';
import { count } from '../../core/numbers';
import { open } from '../../core/page';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { fesById } from '../../live/festivals/catalogue.data';
import { cvtGameReleaseYear, dayInWeeks } from '../../music/release/release-date';
import { openApp } from '../../shell/phone/open-app';
import { releasedSongs } from './career-facts';
import { leaveFor } from './leave-for';
import { way } from './way';

export interface WikiTimelineEvent {
  year: number;
  /** Orders the events of a year. 0 if the week isn't known. */
  week: number;
  type: 'Release' | 'Project' | 'Award' | 'Tour' | 'Cancelled tour' | 'Festival' | 'Film' | 'Arrest';
  title: string;
  /** The month, if it is known. */
  date?: string;
  go?: () => unknown;
}

const inTheirOrder = new Intl.Collator();

/** Albums and old releases only know their week. */
function monthOf(work: Song | Project): string {
  const week = releaseWeekOf(work);
  if (work.releaseDate || week < 1) return work.releaseDate ?? '';
  return monthAndYear(dayInWeeks(week - state.week));
}

/** Everything that happened in the career, newest first. */
export function timelineEvents(): WikiTimelineEvent[] {
  const events: WikiTimelineEvent[] = [
    ...releasedSongs().map((song) => ({
      year: cvtGameReleaseYear(song),
      week: releaseWeekOf(song),
      type: 'Release' as const,
      title: song.title || 'Untitled track',
      date: monthOf(song),
      go: () => way.visit('work', { kind: 'song', id: song.id }),
    })),
    ...state.projects.filter(isReleased).map((project) => ({
      year: cvtGameReleaseYear(project),
      week: releaseWeekOf(project),
      type: 'Project' as const,
      title: project.title || 'Untitled project',
      date: monthOf(project),
      go: () => way.visit('work', { kind: 'project', id: project.id }),
    })),
    ...state.myAwards.map(({ year, category }) => ({
      year: count(year),
      week: 0,
      type: 'Award' as const,
      title: category || 'Award win',
      go: () => leaveFor(() => openApp('Awards')),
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
        const festival = fesById(fid);
        return {
          year: count(year),
          week: festival?.eventWeek ?? 0,
          type: 'Festival' as const,
          title: festival?.name || fid || 'Festival appearance',
        };
      }),
    ...state.movies.map(({ id, year, releasedWeek, title }) => ({
      year,
      week: releasedWeek,
      type: 'Film' as const,
      title,
      go: () => open('openFilmDetails', { id }),
    })),
    ...state.prisonTerms.map(({ year, week, job }) => ({ year, week, type: 'Arrest' as const, title: job })),
  ];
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
