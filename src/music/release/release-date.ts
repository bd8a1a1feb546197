import { readDateText } from '../../common/date-text';
import { untilWeek } from '../../common/distance';
import { dateText, monthAndYear, WEEKS_A_YEAR, weekOfMonth } from '../../core/calendar';
import { daysSoFar } from '../../core/past-weeks';
import type { MusicVideo } from '../../core/record/catalogue';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { type ReleaseFields, releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { cvtStampReleaseLabel } from '../catalog/release-label';

const FIRST_YEAR = 1900;

/** The game's date moved by seven days a week. Release dates are planned with it. */
export function movedBy(weeks: number): Date {
  const day = new Date(state.date);
  day.setDate(day.getDate() + 7 * weeks);
  return day;
}

/** The day of an earlier week as the game's calendar had it, whose months have four weeks each. */
export function dayInWeeks(weeks: number): Date {
  if (weeks >= 0) return movedBy(weeks);
  const known = daysSoFar()[state.week - 1 + weeks];
  if (known) return new Date(known);
  const place = weekOfMonth(state.week) - 1 + weeks;
  const months = Math.floor(place / 4);
  if (months === 0) return movedBy(weeks);
  const day = new Date(state.date);
  day.setMonth(day.getMonth() + months, 1 + 7 * (place - 4 * months));
  return day;
}

/** The date in so many weeks as text: "Jan 29, 2021". */
export const dateInWeeks = (weeks: number): string => dateText(movedBy(weeks));

/** "in 3 weeks". */
export const untilRelease = (work: Planned): string => untilWeek(plannedWeek(work));

const plannedWeek = (work: Planned): number => work.scheduledReleaseWeek || releaseWeekOf(work);

type Planned = Pick<ReleaseFields, 'releasedWeek' | 'releaseWeek' | 'scheduledReleaseWeek'>;

/** The release date as text: "Week 16 · Jan 29, 2021". */
export function cvtScheduledReleaseLabel(work: Planned): string {
  const week = plannedWeek(work);
  if (week < 1) return 'Release date not set';
  return `Week ${week} · ${dateInWeeks(week - (state.week || 1))}`;
}

interface Dated extends Partial<Pick<ReleaseFields, 'releaseYear' | 'releasedWeek' | 'releaseWeek'>> {
  releaseDate?: string | null;
  releasedYear?: number;
  year?: number;
  date?: unknown;
}

const yearIn = (text: unknown): number =>
  readDateText(text)?.getFullYear() ?? Number(/(?:19|20)\d\d/.exec(String(text ?? ''))?.[0] ?? 0);

/** The release year. A year in the future is ignored. */
export function cvtGameReleaseYear(work?: Dated | null): number {
  const present = state.date.getFullYear();
  if (!work) return present;
  const isPast = (year: number) => year >= Math.min(FIRST_YEAR, present) && year <= present;
  const stated = Number(work.releaseYear || work.releasedYear || work.year || 0);
  if (stated > 0 && isPast(stated)) return stated;
  const written = yearIn(work.releaseDate ?? work.date);
  if (written > 0 && isPast(written)) return written;
  const week = releaseWeekOf(work);
  return week ? present - Math.floor(Math.max(0, state.week - week) / WEEKS_A_YEAR) : present;
}

/** The most buzz that a film can bring. Older versions gave more, which is corrected. */
export const FILM_BUZZ = 350;

/**
 * Repairs release dates in the future, which older versions took from the phone's clock. Also adds missing dates of
 * guest features and missing label credits. True if anything was repaired.
 */
export function cvtRepairReleaseTimeline(): boolean {
  const works: (Song | Project | MusicVideo)[] = [...state.songs, ...state.projects, ...state.videos];
  const repaired = works.filter(repairDate).length;
  const credited = [...state.songs, ...state.projects].filter(
    (work) => isReleased(work) && !work.releaseLabelLocked,
  );
  credited.forEach(cvtStampReleaseLabel);
  return takeSurplusBuzz() || repaired > 0 || credited.length > 0;
}

function repairDate(work: Song | Project | MusicVideo): boolean {
  // A scheduled release may really be in the next year.
  if ('status' in work && work.status !== 'released') return false;
  const dated: Dated & { guestFeature?: boolean; isFeature?: boolean } = work;
  const shown = Number(dated.releaseYear || yearIn(dated.releaseDate ?? dated.date));
  const isGuest = dated.guestFeature || dated.isFeature;
  const isMissing = isGuest && (!shown || !dated.releaseDate);
  if (shown <= state.date.getFullYear() && !isMissing) return false;

  const day = movedBy(-Math.max(0, state.week - (releaseWeekOf(dated) || state.week)));
  Object.assign(work, { releaseYear: day.getFullYear(), releaseDate: monthAndYear(day) });
  return true;
}

function takeSurplusBuzz(): boolean {
  let surplus = 0;
  for (const film of state.movies) {
    if (film.buzzGain <= FILM_BUZZ) continue;
    surplus += film.buzzGain - FILM_BUZZ;
    film.buzzGain = FILM_BUZZ;
  }
  state.buzz = Math.max(0, state.buzz - surplus);
  return surplus > 0;
}
