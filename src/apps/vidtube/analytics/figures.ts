import { count } from '../../../core/numbers';
import type { MusicVideo } from '../../../core/record/catalogue';
import { state } from '../../../core/state';

const MINUTES_A_VIEW = 3.2;
export const watchHours = (views: number): number => Math.floor((views * MINUTES_A_VIEW) / 60);

/** What ads pay for a thousand views, on an average channel. */
export const RPM = 3.75;

export function channelFigures() {
  const { videos } = state;
  const views = videos.reduce((sum, video) => sum + count(video.views), 0);
  return {
    views,
    videos: videos.length,
    revenue: videos.reduce((sum, { revenue }) => sum + count(revenue), 0),
    monetized: videos.filter(({ monetized }) => monetized).length,
    average: videos.length > 0 ? Math.floor(views / videos.length) : 0,
    hours: watchHours(views),
  };
}

export interface Point {
  week: number;
  value: number;
}

const WEEKS_SHOWN = 8;

export const weeksShown = () => state.ytAnalyticsHistory.slice(-WEEKS_SHOWN);

/** How much came in each week. Totals are kept: what is one week old has nothing to be compared with. */
export function weeklyGains(of: 'views' | 'revenue'): Point[] {
  const weeks = weeksShown();
  if (weeks.length === 1) return [{ week: weeks[0]!.week, value: weeks[0]![of] }];
  return weeks.slice(1).map((each, before) => ({
    week: each.week,
    // Videos that were deleted took their views along.
    value: Math.max(0, each[of] - weeks[before]![of]),
  }));
}

export const weeklyHours = (): Point[] =>
  weeklyGains('views').map(({ week, value }) => ({ week, value: watchHours(value) }));

export const weeklySubscribers = (): Point[] => weeksShown().map(({ week, subs }) => ({ week, value: subs }));

const MOST_LISTED = 5;

/** The most watched, each with its percentage of all views. */
export function topVideos(): { video: MusicVideo; share: number }[] {
  const { views: all } = channelFigures();
  return [...state.videos]
    .sort((one, other) => count(other.views) - count(one.views))
    .slice(0, MOST_LISTED)
    .map((video) => ({ video, share: all > 0 ? Math.round((100 * count(video.views)) / all) : 0 }));
}
