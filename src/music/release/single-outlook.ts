import { atLuck, seededChance, withChance } from '../../core/chance';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { liftAhead } from '../../sim/model/label-campaign';
import { earlyCareerFactor } from '../../sim/model/level-ceilings';
import { isOwnSingle, recentSingles } from '../../sim/model/recent-singles';
import { spamPenalty } from '../../sim/week/begin-week';
import { likelyWeek } from './likely-week';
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

/** Whether this single, or those that are still new, would lose streams because there are too many at once. */
export function isTooSoon(song: Song): boolean {
  const others = recentSingles();
  if (others.length === 0 || !isOwnSingle(song)) return false;
  const { fans, buzz } = state;
  const nextWeek = (single: Song, singles: number) =>
    atLuck(0.5, () =>
      likelyWeek(single, state.week - releaseWeekOf(single) + 1, {
        fans,
        buzz,
        fame: earlyCareerFactor(),
        spamPenalty: spamPenalty(singles),
      }),
    );
  return (
    share(firstWeeks(song), 0.5) < NOTICED * share(firstWeeks(song, { isAlone: true }), 0.5) ||
    others.some((other) => nextWeek(other, others.length + 1) < NOTICED * nextWeek(other, others.length))
  );
}

const share = (weeks: readonly number[], part: number): number => weeks[Math.floor(part * weeks.length)]!;

interface Launch {
  /** As if there were no other new singles. */
  isAlone?: boolean;
  /** The share of listeners who care. */
  curious?: number;
}

/** Simulated first weeks, sorted from worst to best. */
function firstWeeks(song: Song, { isAlone = false, curious = 1 }: Launch = {}): number[] {
  const { fans, buzz } = state;
  const scene = {
    fans,
    buzz,
    fame: earlyCareerFactor(1),
    spamPenalty: spamPenalty(isAlone ? 1 : recentSingles().length + 1),
  };
  const { quality, project, socialViralScore, knownFor, trendingTheme } = song;
  const campaign = liftAhead();
  const crowded = releaseDay(song, 1);
  const day = isAlone ? { ...crowded, isCrowded: false } : crowded;
  const rivals = possibleRivals();
  const weeks = withChance(seededChance(RELEASES), () =>
    Array.from({ length: RELEASES }, () => {
      const { debut, destiny: destinyFactor } = rollLaunch(song, day);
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
