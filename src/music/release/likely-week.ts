import { isReleased } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import {
  ceilingOf,
  earlyCareerFactor,
  getLevelCeilings,
  viralCeilingOf,
} from '../../sim/model/level-ceilings';
import { recentSingles } from '../../sim/model/recent-singles';
import { buzzMultiplier, difficultyFactor, spamPenalty } from '../../sim/week/begin-week';
import { demandFor, naturalStreams, type Reach } from '../../sim/week/songs/natural-streams';
import { capForNewcomer } from '../../sim/week/songs/newcomer-cap';

export interface Scene extends Reach {
  /** How established the artist is, from 0 to 1. */
  fame: number;
  /** The share of streams that is left after too many singles in a short time. */
  spamPenalty: number;
  /** The career level by then, if it isn't today's. */
  careerLevel?: number;
}

/** How people will listen in so many weeks, if the artist stays as famous. `coming` songs will be out in addition. */
export const sceneIn = (weeks = 0, coming = 0): Scene => scenesAhead(coming)(weeks);

/** The same for many different weeks. It goes through all songs only once. */
export function scenesAhead(coming = 0): (weeks: number) => Scene {
  const { fans, buzz, songs } = state;
  const out = songs.filter(isReleased).length;
  const singles = recentSingles();
  return (weeks) => ({
    fans,
    buzz,
    fame: earlyCareerFactor({ coming, weeks, out }),
    spamPenalty: spamPenalty(recentSingles(weeks, singles).length),
  });
}

type Heard = Pick<
  Song,
  | 'quality'
  | 'debutStreams'
  | 'destinyFactor'
  | 'project'
  | 'knownFor'
  | 'streams'
  | 'socialViralScore'
  | 'trendingTheme'
>;

/**
 * The streams of a normal week, worked out in the same steps as in the simulation and limited by the player's level.
 * `push` is added on top, and
 * `campaign` is the part that the player's own label adds.
 */
export function likelyWeek(
  song: Heard,
  age: number,
  scene: Scene,
  { push = 0, lift = 1, campaign = 0 } = {},
): number {
  const { fame, spamPenalty, careerLevel, ...reach } = scene;
  const week = { buzzMult: buzzMultiplier(reach.buzz), spamPenalty, diffMod: difficultyFactor() };
  const { streamPerSong } = getLevelCeilings(careerLevel);
  const played = naturalStreams(song, age, reach, week) + push * demandFor(song, age);
  const capped = capForNewcomer(played, song, age, fame, ceilingOf(song, streamPerSong));
  return Math.floor(Math.min(capped * lift * (1 + campaign), viralCeilingOf(song, streamPerSong)));
}
