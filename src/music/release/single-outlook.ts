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
export const singleOutlook = (song: Song): number => share(firstWeeks(song), 0.5);

/** What it has on a bad day and on a good one: of ten releases, eight fall between them. */
export function singleRange(song: Song): [bad: number, good: number] {
  const weeks = firstWeeks(song);
  return [share(weeks, 0.1), share(weeks, 0.9)];
}

const share = (weeks: readonly number[], part: number): number => weeks[Math.floor(part * weeks.length)]!;

/** The first weeks that luck may give it, the poorest first. */
function firstWeeks(song: Song): number[] {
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
  return weeks.sort((a, b) => a - b);
}
