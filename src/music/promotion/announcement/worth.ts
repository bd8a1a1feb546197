import { uniform } from '../../../core/chance';
import { within } from '../../../core/numbers';
import type { TrackRow } from '../../catalog/tracks';
import { averageQuality, scoreFor } from '../album-campaign';
import { audience, reachOf } from '../campaigns/audience';
import type { SocialApp } from '../record';

const LUCK = 25;

/** From each score on, views are multiplied by a random factor in this range. */
const SPREADS: readonly [score: number, low: number, high: number][] = [
  [90, 55, 155],
  [75, 13, 41],
  [58, 3, 11],
  [0, 0.7, 2.9],
];

interface AnnouncementWorth {
  score: number;
  views: number;
  preSaves: number;
  demand: number;
  hype: number;
}

/** The results of an announcement if it were posted now. Uses luck but changes nothing. */
export function announcementWorth(
  tracks: readonly TrackRow[],
  apps: readonly SocialApp[],
): AnnouncementWorth {
  const score = scoreFor(tracks, LUCK);
  const [, low, high] = SPREADS.find(([from]) => score >= from)!;
  const usual = 2_500 + audience() * 0.045 + averageQuality(tracks, 40) * 130;
  const views = Math.floor(within(500, usual * uniform(low, high) * reachOf(apps), 400_000_000));
  const preSaves = Math.floor(views * (0.006 + score / 2_600));
  const demand = Math.floor(preSaves * (1.5 + score / 42) + views * 0.004);
  return { score, views, preSaves, demand, hype: 700 + score * 28 };
}
