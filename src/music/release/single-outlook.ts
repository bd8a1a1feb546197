import { seededChance, withChance } from '../../core/chance';
import type { Song } from '../../core/record/song';
import { campaignAhead, hypeFrom } from '../../sim/model/label-campaign';
import { isOwnSingle, recentSingles } from '../../sim/model/recent-singles';
import { spamPenalty } from '../../sim/week/begin-week';
import { likelyWeek, sceneIn } from './likely-week';
import { BESIDE_RIVAL, possibleRivals, releaseDay, rollLaunch, rollRival } from './projected-debut';

/** How many releases a forecast simulates. Luck matters so much that only the middle of many is useful. */
const RELEASES = 401;

/**
 * A forecast for the first week of a single if it were released today. Changes nothing. `curious` is the share of
 * listeners who care, for a new version of an old song.
 */
export const singleOutlook = (song: Song, curious = 1): number => share(firstWeeks(song, { curious }), 0.5);

const share = (weeks: readonly number[], part: number): number => weeks[Math.floor(part * weeks.length)]!;

interface Launch {
  /** The singles that are new at the same time, with this one if it is one. */
  singles?: number;
  /** The share of listeners who care. */
  curious?: number;
}

/** Simulated first weeks, sorted from worst to best. */
function firstWeeks(
  song: Song,
  { singles = recentSingles().length + Number(isOwnSingle(song)), curious = 1 }: Launch = {},
): number[] {
  const scene = { ...sceneIn(0, 1), spamPenalty: spamPenalty(singles) };
  const { quality, project, socialViralScore, knownFor, trendingTheme } = song;
  const { lift: campaign, cost } = campaignAhead();
  const promotionBudget = Math.max(song.promotionBudget, hypeFrom(cost, 1));
  const launched = { ...song, promotionBudget };
  const crowded = releaseDay(song, 1);
  const day = singles <= 1 ? { ...crowded, isCrowded: false } : crowded;
  const rivals = possibleRivals();
  const weeks = withChance(seededChance(RELEASES), () =>
    Array.from({ length: RELEASES }, () => {
      const { debut, destiny: destinyFactor } = rollLaunch(launched, day);
      const debutStreams = curious * (rollRival(rivals) ? debut * BESIDE_RIVAL : debut);
      const heard = {
        quality,
        project,
        socialViralScore,
        knownFor,
        trendingTheme,
        debutStreams,
        destinyFactor,
        streams: 0,
      };
      return likelyWeek(heard, 0, scene, { campaign });
    }),
  );
  return weeks.sort((a, b) => a - b);
}
