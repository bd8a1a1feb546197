import { readDateText } from '../../common/date-text';
import { dateText, monthAndYear, WEEKS_A_YEAR } from '../../core/calendar';
import type { MusicVideo } from '../../core/record/catalogue';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { type ReleaseFields, releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { onWorkReleased } from './moments';

const FIRST_YEAR = 1900;

/** The game date so many weeks from now, or ago. Plans count seven days a week, whatever the game's months do. */
export function dayInWeeks(weeks: number): Date {
  const day = new Date(state.date);
  day.setDate(day.getDate() + 7 * weeks);
  return day;
}

/** "Jan 29, 2021", as plans write it. */
export const dateInWeeks = (weeks: number): string => dateText(dayInWeeks(weeks));

/** When something that is scheduled will come out: "Week 9 · Jan 29, 2021". */
export function cvtScheduledReleaseLabel(
  work: Pick<ReleaseFields, 'releasedWeek' | 'releaseWeek' | 'scheduledReleaseWeek'>,
): string {
  const week = work.scheduledReleaseWeek || releaseWeekOf(work);
  return week >= 1 ? `Week ${week} · ${dateInWeeks(week - (state.week || 1))}` : 'Release date not set';
}

interface Dated extends Partial<Pick<ReleaseFields, 'releaseYear' | 'releasedWeek' | 'releaseWeek'>> {
  releaseDate?: string | null;
  releasedYear?: number;
  year?: number;
  date?: unknown;
}

const yearIn = (text: unknown): number =>
  readDateText(text)?.getFullYear() ?? Number(/(?:19|20)\d\d/.exec(String(text ?? ''))?.[0] ?? 0);

/** The year in which a work came out. A record that claims a year of the future is not believed. */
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

/** The most buzz that one film may have given. Older games gave more. */
const FILM_BUZZ = 350;

/**
 * Releases never lie in the future: older games took the phone's year for them. Guest features without a date get one,
 * and what is out has the credit line of its label. True when something was repaired.
 */
export function cvtRepairReleaseTimeline(): boolean {
  const works: (Song | Project | MusicVideo)[] = [...state.songs, ...state.projects, ...state.videos];
  const repaired = works.filter(repairDate).length;
  const credited = [...state.songs, ...state.projects].filter(
    (work) => isReleased(work) && !work.releaseLabelLocked,
  );
  for (const work of credited) onWorkReleased.run(work);
  return takeSurplusBuzz() || repaired > 0 || credited.some((work) => work.releaseLabelLocked);
}

function repairDate(work: Song | Project | MusicVideo): boolean {
  // A date that was planned across the turn of a year is none to repair.
  if ('status' in work && work.status !== 'released') return false;
  const dated: Dated & { guestFeature?: boolean; isFeature?: boolean } = work;
  const shown = Number(dated.releaseYear || yearIn(dated.releaseDate ?? dated.date));
  const isGuest = dated.guestFeature || dated.isFeature;
  const isMissing = isGuest && (!shown || !dated.releaseDate);
  if (shown <= state.date.getFullYear() && !isMissing) return false;

  const day = dayInWeeks(-Math.max(0, state.week - (releaseWeekOf(dated) || state.week)));
  Object.assign(work, { releaseYear: day.getFullYear(), releaseDate: monthAndYear(day) });
  return true;
}

function takeSurplusBuzz(): boolean {
  const films = state.movies as { buzzGain?: number }[];
  let surplus = 0;
  for (const film of films) {
    if (!(Number(film.buzzGain) > FILM_BUZZ)) continue;
    surplus += Number(film.buzzGain) - FILM_BUZZ;
    film.buzzGain = FILM_BUZZ;
  }
  state.buzz = Math.max(0, state.buzz - surplus);
  return surplus > 0;
}
