import { count, sumOf } from '../../../core/numbers';
import type { MusicVideo } from '../../../core/record/catalogue';
import { state } from '../../../core/state';

const MINUTES_A_VIEW = 3.2;
const watchHours = (views: number): number => Math.floor((views * MINUTES_A_VIEW) / 60);

/** Dollars per thousand views. Only shown: `adMoney` decides what the player really earns. */
export const RPM = 3.75;

export function channelFigures() {
  const { videos } = state;
  const views = sumOf(videos, (video) => count(video.views));
  return {
    views,
    videos: videos.length,
    revenue: sumOf(videos, ({ revenue }) => count(revenue)),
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

/**
 * The gain of each week. The career stores running totals, so each week is compared with the one before. If there is
 * only one week yet, its total is the gain.
 */
export function weeklyGains(of: 'views' | 'revenue'): Point[] {
  const weeks = weeksShown();
  if (weeks.length === 1) return [{ week: weeks[0]!.week, value: weeks[0]![of] }];
  return weeks.slice(1).map((each, before) => ({
    week: each.week,
    // The total falls when videos are deleted.
    value: Math.max(0, each[of] - weeks[before]![of]),
  }));
}

export const weeklyHours = (): Point[] =>
  weeklyGains('views').map(({ week, value }) => ({ week, value: watchHours(value) }));

export const weeklySubscribers = (): Point[] => weeksShown().map(({ week, subs }) => ({ week, value: subs }));

const MOST_LISTED = 5;

/** The most viewed videos, each with its share of the channel's views in percent. */
export function topVideos(): { video: MusicVideo; share: number }[] {
  const { views: all } = channelFigures();
  return [...state.videos]
    .sort((one, other) => count(other.views) - count(one.views))
    .slice(0, MOST_LISTED)
    .map((video) => ({ video, share: all > 0 ? Math.round((100 * count(video.views)) / all) : 0 }));
}
