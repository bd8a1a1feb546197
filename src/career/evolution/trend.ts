/*
 * Makes the industry trends and works out how much a song gains from one. `firstTrend` only
 * returns its trend, while `ceRotateTrend` replaces the one in the given evolution, remembers it
 * and reports it in the week's log. `trendLift` then gives matching songs a share of extra
 * streams.
 */
import { pick, uniform, whole } from '../../core/chance';
import type { CareerEvolution, IndustryTrend } from '../../core/record/career-evolution';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { WeeklyEventLog } from '../../sim/week/week';
import { remember } from './history';
import { CE_GENRES, SIGNS, TREND_NAMES, type TrendGenre } from './trends.data';

/** The trend at the start of a career. */
export function firstTrend(): IndustryTrend {
  const genre = pick(CE_GENRES)!;
  const { week } = state;
  return {
    genre,
    name: TREND_NAMES[genre],
    strength: 1.18,
    startedWeek: week,
    endsWeek: week + 10,
  };
}

/** Starts a new trend. */
export function ceRotateTrend(evolution: CareerEvolution, log: WeeklyEventLog): void {
  // Leaves out the current genre, so a rotation brings a different one each time.
  const genre = pick(CE_GENRES.filter((each) => each !== evolution.trend.genre))!;
  const name = TREND_NAMES[genre];
  const { week } = state;
  // The strength lies between 1.12 and 1.40, which `trendLift` turns into 4.2% to 14% more
  // streams.
  evolution.trend = {
    genre,
    name,
    strength: Math.round(100 * (1.12 + uniform(0, 0.28))) / 100,
    startedWeek: week,
    endsWeek: week + 8 + whole(0, 6),
  };
  remember({ type: 'trend', week, title: name, genre });
  log.push({
    kind: 'info',
    parts: sentence`📡 New industry trend: ${{ bold: name, isText: true }}. ${genre} releases have momentum.`,
  });
}

/** The extra streams of a song through the trend, as a share. */
export const trendLift = ({ genre, strength }: IndustryTrend, song: Song): number =>
  ceGenreMatches(song, genre) ? (strength - 1) * 0.35 : 0;

/** Whether a song belongs to a genre, in any spelling. */
export function ceGenreMatches({ genre, genres = [] }: Partial<Song>, wanted: string): boolean {
  const name = wanted.toLowerCase();
  // Genres without signs are compared by name in both directions, so “K-Pop” fits “Pop”.
  const signs = SIGNS[wanted as TrendGenre];
  const fits = (each: string | undefined): boolean => {
    const own = each?.toLowerCase();
    // An empty text is contained in every name, so without this line a song without a genre would
    // fit.
    if (!own) return false;
    return signs ? signs.some((sign) => own.includes(sign)) : own.includes(name) || name.includes(own);
  };
  return fits(genre) || genres.some(fits);
}
