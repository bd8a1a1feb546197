import type { ChirpPost, ChirpStats } from '../../../core/record/chirp';

/** How often people reacted to a post in one way. */
export interface Response {
  count: number;
  /** Share of the post's views, in percent with one decimal. */
  rate: string;
  /** How far the bar is filled, in percent. */
  bar: number;
}

const VERDICTS = [
  { from: 10, text: 'Viral — Exceptional engagement', tone: 'viral' },
  { from: 5, text: 'Strong — Above average reach', tone: 'strong' },
  { from: 2, text: 'Steady — Normal engagement', tone: 'steady' },
  { from: 0, text: 'Low — Limited reach', tone: 'low' },
] as const;

const GOOD = 5;

/**
 * Works out the rates of a post and a verdict. The verdict uses the rounded rate, so that it fits the figure on the
 * screen.
 */
export function postAnalytics({ stats }: Pick<ChirpPost, 'stats'>) {
  const { likes, reposts, comments } = stats;
  const engagements = responseOf(likes + reposts + comments, stats);
  const rate = Number(engagements.rate);
  return {
    engagements,
    likes: responseOf(likes, stats),
    reposts: responseOf(reposts, stats),
    replies: responseOf(comments, stats),
    isGood: rate >= GOOD,
    verdict: VERDICTS.find(({ from }) => rate >= from)!,
  };
}

function responseOf(count: number, { views }: ChirpStats): Response {
  const bar = Math.round((100 * count) / Math.max(views, 1));
  return {
    count,
    rate: (views > 0 ? (100 * count) / views : 0).toFixed(1),
    bar: Math.min(100, Math.max(4, bar)),
  };
}

/** This screen only shortens to thousands and millions. */
export function inMillions(count: number): string {
  if (count >= 1e6) return `${(count / 1e6).toFixed(1)}M`;
  return count >= 1e3 ? `${(count / 1e3).toFixed(1)}K` : String(count);
}
