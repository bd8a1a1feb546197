import { seededChance, withChance } from '../../core/chance';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { earlyCareerFactor } from '../../sim/model/level-ceilings';
import { recentSingles } from '../../sim/model/recent-singles';
import { spamPenalty } from '../../sim/week/begin-week';
import { likelyWeek } from './likely-week';
import { BESIDE_RIVAL, possibleRivals, releaseDay, rollLaunch, rollRival } from './projected-debut';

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
  const { quality, project, socialViralScore } = song;
  const day = releaseDay(song, 1);
  const rivals = possibleRivals();
  const weeks = withChance(seededChance(RELEASES), () =>
    Array.from({ length: RELEASES }, () => {
      const { debut, destiny: destinyFactor } = rollLaunch(song, day);
      const debutStreams = rollRival(rivals) ? debut * BESIDE_RIVAL : debut;
      const heard = { quality, project, socialViralScore, debutStreams, destinyFactor, streams: 0 };
      return likelyWeek(heard, 0, scene);
    }),
  );
  return weeks.sort((a, b) => a - b)[Math.floor(RELEASES / 2)]!;
}
