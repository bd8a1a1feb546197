/*
 * Tells the career as a list of calendar years, each with a title, a line of counts, its top song
 * and its listeners. `careerYears` gathers the facts of a year in a `Known`, from which `TITLES`
 * gives the title and `lineOf` the line. `yearOf` places songs, records and points of the curve by
 * their week, so all of them follow the same calendar. Nothing is stored here: each call reads the
 * state again.
 */
import { WEEKS_A_YEAR } from '../../../core/calendar';
import { formatCompact } from '../../../core/format';
import { daysSoFar } from '../../../core/past-weeks';
import type { ArcPoint } from '../../../core/record/career-evolution';
import { wasReleased } from '../../../core/record/is-it-out';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { ownSongs } from '../../../music/catalog/ownership';
import { cvtEnsureCareerEvolution } from '../record';

export interface CareerYear {
  year: number;
  title: string;
  line: string;
  /** The most streamed song of the year. */
  song: Song | undefined;
  /** Monthly listeners at the end of the year. Undefined if unknown. */
  listeners: number;
}

/**
 * The number of career years begun by a week: with 48 weeks a year, week 48 gives 1 and week 49
 * gives 2. `yearOf` needs it only for weeks that `daysSoFar` has no date for, and then goes from
 * the current year by the difference of two such numbers.
 */
const yearsUntil = (week: number): number => Math.ceil(Math.max(1, week) / WEEKS_A_YEAR);

/** The calendar year of a week. */
const yearOf = (week: number): number =>
  daysSoFar()[Math.max(1, week) - 1]?.getFullYear() ??
  state.date.getFullYear() - yearsUntil(state.week) + yearsUntil(week);

/**
 * The facts about one year that titles and lines are made from. `careerYears` fills it anew for
 * each year.
 */
interface Known {
  songs: Song[];
  records: number;
  awards: number;
  /**
   * The points of the curve that fall into this year, which can be none.
   */
  months: ArcPoint[];
  /**
   * The live number for the current year, otherwise the last point of the year. 0 if there is no
   * point.
   */
  listeners: number;
  /** Monthly listeners at the end of the year before. */
  before: number;
  /**
   * Whether the highest point of the curve lies in this year. If several are equally high, the
   * earliest counts.
   */
  isHeight: boolean;
  isFirstAward: boolean;
  isFirstNumberOne: boolean;
  isFirst: boolean;
  /** The current year. */
  isNow: boolean;
  /**
   * Undefined if the year has no songs, or only songs with an `originalId`.
   */
  song: Song | undefined;
}

/** The points of the curve in half a year. Each is a month of four weeks. */
const HALF_A_YEAR = WEEKS_A_YEAR / 4 / 2;

/** The first one that applies becomes the title of the year. */
const TITLES: readonly [isTrue: (known: Known) => boolean, title: string | ((known: Known) => string)][] = [
  [({ isFirst }) => isFirst, 'Where it began'],
  [({ isFirstNumberOne }) => isFirstNumberOne, 'The first number one'],
  [({ months }) => months.filter(({ isAway }) => isAway).length >= HALF_A_YEAR, 'A year away'],
  [({ months }) => months.some(({ isComeback }) => isComeback), 'The comeback'],
  [({ isFirstAward }) => isFirstAward, 'The first awards'],
  [({ listeners, before }) => before > 0 && listeners >= 2 * before, 'The breakthrough'],
  [({ songs, isNow }) => isNow && songs.length === 0, 'Still to be written'],
  [({ songs }) => songs.length === 0, 'A year of silence'],
  [({ listeners, before }) => listeners > 0 && listeners <= 0.6 * before, 'The crowd moves on'],
  [({ isHeight }) => isHeight, 'The peak'],
  [({ song }) => song !== undefined, ({ song }) => sentence`The year of “${song!.title}”`],
];

/** All years of the career, the current one first. */
export function careerYears(): CareerYear[] {
  const { arc } = cvtEnsureCareerEvolution();
  const now = state.date.getFullYear();
  const first = yearOf(1);
  const out = ownSongs().filter(wasReleased);
  // Without awards this is Infinity, which equals no year, so no year gets the title. The same
  // holds for the first number one.
  const firstAward = Math.min(...state.myAwards.map(({ year }) => year));
  const firstNumberOne = Math.min(
    ...out.filter(({ peakRank }) => peakRank === 1).map((song) => yearOf(releaseWeekOf(song))),
  );
  // Starts from 0 listeners, so a curve of zeros has no height and no year becomes the peak.
  const height = arc.reduce<ArcPoint | undefined>(
    (best, point) => (point.listeners > (best?.listeners ?? 0) ? point : best),
    undefined,
  );
  const listenersIn = (year: number): number =>
    year === now ? state.listeners : (arc.findLast(({ week }) => yearOf(week) === year)?.listeners ?? 0);

  // Counts back from the current year, so `past` is 0 for it. From 2029 to 2034 that makes six
  // entries, including years without any release.
  return Array.from({ length: now - first + 1 }, (_, past): CareerYear => {
    const year = now - past;
    const songs = out.filter((song) => yearOf(releaseWeekOf(song)) === year);
    // Starts from -1, so that a song with 0 streams can still be the song of its year. Between
    // equals, the first one stays.
    const song = songs
      .filter(({ originalId }) => !originalId)
      .reduce<Song | undefined>(
        (best, each) => (each.streams > (best?.streams ?? -1) ? each : best),
        undefined,
      );
    const known: Known = {
      songs,
      song,
      records: state.projects.filter((album) => wasReleased(album) && yearOf(releaseWeekOf(album)) === year)
        .length,
      awards: state.myAwards.filter((award) => award.year === year).length,
      months: arc.filter(({ week }) => yearOf(week) === year),
      listeners: listenersIn(year),
      before: listenersIn(year - 1),
      isHeight: height !== undefined && yearOf(height.week) === year,
      isFirstAward: year === firstAward,
      isFirstNumberOne: year === firstNumberOne,
      isFirst: year === first,
      isNow: past === 0,
    };
    // The order in `TITLES` decides: a year without songs that also lost half its listeners is
    // called a year of silence, not one where the crowd moves on. The fallback remains for cases
    // such as a year whose songs are all versions of others.
    const title = TITLES.find(([isTrue]) => isTrue(known))?.[1] ?? 'One more year';
    return {
      year,
      title: typeof title === 'string' ? title : title(known),
      line: lineOf(known),
      song,
      listeners: known.listeners,
    };
  });
}

/**
 * Gives false for 0, so that `lineOf` can filter it out. 1 gives “1 song” and 3 gives “3 songs”.
 */
const counted = (count: number, one: string): string | false =>
  count > 0 && `${formatCompact(count)} ${count === 1 ? one : `${one}s`}`;

/**
 * Two songs, no record and one award give “2 songs · 1 award”. If all counts are 0, the joined
 * text is empty and the fallback takes its place.
 */
const lineOf = ({ songs, records, awards, isNow }: Known): string =>
  [counted(songs.length, 'song'), counted(records, 'record'), counted(awards, 'award')]
    .filter(Boolean)
    .join(' · ') || (isNow ? 'Nothing released yet' : 'No new music');
