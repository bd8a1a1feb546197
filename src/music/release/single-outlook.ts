import { atLuck, seededChance, withChance } from '../../core/chance';
import { isReleased, isScheduled } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { campaignAhead, hypeFrom } from '../../sim/model/label-campaign';
import { FRESH, isOwnSingle, recentSingles } from '../../sim/model/recent-singles';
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

/** The first week with bad and with good luck. Eight of ten releases lie in between. */
export function singleRange(song: Song): [bad: number, good: number] {
  const weeks = firstWeeks(song);
  return [share(weeks, 0.1), share(weeks, 0.9)];
}

/** A smaller difference isn't worth a warning. */
const NOTICED = 0.9;

/** How many of the player's singles would be new at once if this one came out in so many weeks. */
export function singlesAtOnce(song: Song, weeks = 0): number {
  const day = state.week + weeks;
  const isPlanned = (other: Song) =>
    isScheduled(other) && isOwnSingle(other) && Math.abs(day - releaseWeekOf(other)) <= FRESH;
  const others = [...recentSingles(weeks), ...state.songs.filter(isPlanned)];
  return 1 + others.filter((other) => other !== song).length;
}

/**
 * Whether this single, or all other songs together, would lose streams because there are too many singles at once. Album
 * tracks lose the most.
 */
export function isTooSoon(song: Song, weeks = 0): boolean {
  const singles = singlesAtOnce(song, weeks);
  if (singles === 1 || !isOwnSingle(song)) return false;
  const playedBeside = youngSongs();
  // The forecasts for the song itself take longest, so they come last.
  return (
    playedBeside(singles) < NOTICED * playedBeside(singles - 1) ||
    share(firstWeeks(song, { singles }), 0.5) < NOTICED * share(firstWeeks(song, { singles: 1 }), 0.5)
  );
}

/** Older songs don't live on their first week any more. */
const STILL_YOUNG = 52;

/** What all songs of the last year will stream next week if so many singles are new. */
function youngSongs(): (singles: number) => number {
  const { week } = state;
  const today = sceneIn();
  const young = state.songs.filter((other) => isReleased(other) && week - releaseWeekOf(other) < STILL_YOUNG);
  return (singles) => {
    const scene = { ...today, spamPenalty: spamPenalty(singles) };
    return atLuck(0.5, () =>
      young.reduce((sum, other) => sum + likelyWeek(other, week - releaseWeekOf(other) + 1, scene), 0),
    );
  };
}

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
