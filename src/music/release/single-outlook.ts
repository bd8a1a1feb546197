import { seededChance, withChance } from '../../core/chance';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { liftAhead } from '../../sim/model/label-campaign';
import { earlyCareerFactor } from '../../sim/model/level-ceilings';
import { recentSingles } from '../../sim/model/recent-singles';
import { spamPenalty } from '../../sim/week/begin-week';
import { likelyWeek } from './likely-week';
import { BESIDE_RIVAL, possibleRivals, releaseDay, rollLaunch, rollRival } from './projected-debut';

/** How many releases a forecast simulates. Luck matters so much that only the middle of many is useful. */
const RELEASES = 401;

/** A forecast for the first week of a single if it were released today. Changes nothing. */
export const singleOutlook = (song: Song): number => share(firstWeeks(song), 0.5);

/** The first week with bad and with good luck. Eight of ten releases lie in between. */
export function singleRange(song: Song): [bad: number, good: number] {
  const weeks = firstWeeks(song);
  return [share(weeks, 0.1), share(weeks, 0.9)];
}

const share = (weeks: readonly number[], part: number): number => weeks[Math.floor(part * weeks.length)]!;

/** Simulated first weeks, sorted from worst to best. */
function firstWeeks(song: Song): number[] {
  const { fans, buzz } = state;
  const scene = {
    fans,
    buzz,
    fame: earlyCareerFactor(1),
    spamPenalty: spamPenalty(recentSingles().length + 1),
  };
  const { quality, project, socialViralScore, trendingTheme } = song;
  const campaign = liftAhead();
  const day = releaseDay(song, 1);
  const rivals = possibleRivals();
  const weeks = withChance(seededChance(RELEASES), () =>
    Array.from({ length: RELEASES }, () => {
      const { debut, destiny: destinyFactor } = rollLaunch(song, day);
      const debutStreams = rollRival(rivals) ? debut * BESIDE_RIVAL : debut;
      const heard = {
        quality,
        project,
        socialViralScore,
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
