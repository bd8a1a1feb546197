import { checkCareerLevelUp } from '../src/career/levels/level-up';
import { WEEKS_A_YEAR, weekOfMonth } from '../src/core/calendar';
import { CHART_DATA } from '../src/core/chart-world';
import { timeCanPass } from '../src/core/passing-time';
import { everythingWritten } from '../src/core/saving/save-game';
import { session } from '../src/core/saving/session';
import { state } from '../src/core/state';
import { processNextWeek } from '../src/sim/week/play-week';
import { beSeen, giveConcert, record, release, work } from './habits';
import { ofThisWeek, wrongFigures } from './wrong-figures';

/** What was seen of a life while it was lived. */
export interface QuietLife {
  weeks: number;
  /** Figures that no career should have, of the year in which they first appeared. */
  wrong: string[];
}

/**
 * Plays the running career with a few choices a year, until this many weeks are left. A natural life takes about three
 * thousand weeks, too many for a test that decides something in each.
 */
export async function liveQuietly(weeksLeft: number): Promise<QuietLife> {
  await timeCanPass();
  // What others post would fill half of the career, and take half of the time.
  state.settings.disableNPCChirps = true;
  // Players can go back to every week that they have tapped through. Nobody taps here, and the weeks pass faster than the
  // store could write them.
  session.isReady = false;
  const life: QuietLife = { weeks: 0, wrong: [] };
  while (weeksToLive() > weeksLeft && life.wrong.length === 0) {
    live();
    if (!processNextWeek()) throw new Error(`The week ended early in week ${state.week}`);
    checkCareerLevelUp();
    life.weeks += 1;
    if (state.week % WEEKS_A_YEAR !== 0) continue;
    life.wrong = wrongFigures({ ...ofThisWeek(), industry: CHART_DATA });
    // The game draws, saves and answers now. Without the second wait, the store's work piles up, year after year.
    await new Promise((resolve) => setTimeout(resolve));
    await everythingWritten();
  }
  session.isReady = true;
  state.settings.disableNPCChirps = false;
  return life;
}

/** The weeks until the month in which the artist dies. */
function weeksToLive(): number {
  const { deathDate, date, week } = state;
  const months = (deathDate!.year - date.getFullYear()) * 12 + deathDate!.month - date.getMonth();
  return months <= 0 ? 0 : 4 * months - weekOfMonth(week) + 1;
}

/** The years in which the artist works hardest. */
const YOUTH = 10 * WEEKS_A_YEAR;

/** Keeps a job until the music pays, releases singles, fewer of them with the years, and goes to the award nights. */
function live(): void {
  const { week } = state;
  work();
  beSeen();
  const pause = week < YOUTH ? WEEKS_A_YEAR / 6 : WEEKS_A_YEAR;
  if (week % pause === 1 && record()) release();
  if (week <= YOUTH && week % WEEKS_A_YEAR === 0) giveConcert();
}
