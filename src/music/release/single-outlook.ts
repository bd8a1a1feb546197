import { seededChance, withChance } from '../../core/chance';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { earlyCareerFactor } from '../../sim/model/level-ceilings';
import { recentSingles } from '../../sim/model/recent-singles';
import { spamPenalty } from '../../sim/week/begin-week';
import { likelyWeek } from './likely-week';
import { BESIDE_RIVAL, rollLaunch, rollRival } from './projected-debut';

/** Luck decides much of a release: only the middle of so many says something. */
const RELEASES = 401;

/** The streams that a single will likely have in its first week if it came out today. Nothing is written. */
export function singleOutlook(song: Song): number {
  const { fans, buzz } = state;
  const scene = {
    fans,
    buzz,
    fame: earlyCareerFactor(1),
    spamPenalty: spamPenalty(recentSingles().length + 1),
  };
  const weeks = withChance(seededChance(RELEASES), () =>
    Array.from({ length: RELEASES }, () => {
      const { debut, destiny } = rollLaunch(song, 1);
      const debutStreams = rollRival() ? debut * BESIDE_RIVAL : debut;
      return likelyWeek({ ...song, debutStreams, destinyFactor: destiny, streams: 0 }, 0, scene);
    }),
  );
  return weeks.sort((a, b) => a - b)[Math.floor(RELEASES / 2)]!;
}
