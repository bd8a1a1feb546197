import { atLuck } from '../../core/chance';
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
import { naturalStreams, type Reach } from '../../sim/week/songs/natural-streams';
import { capForNewcomer } from '../../sim/week/songs/newcomer-cap';
import { projectWith } from '../catalog/find';

export interface Scene extends Reach {
  /** How far the artist has come from being nobody, from 0 to 1. */
  fame: number;
  /** What singles that came too fast leave. */
  spamPenalty?: number;
}

type Heard = Pick<
  Song,
  'quality' | 'debutStreams' | 'destinyFactor' | 'project' | 'knownFor' | 'streams' | 'socialViralScore'
>;

/** The road that a week takes with a song, up to what its level lets it have. `push` comes on top of what it draws. */
export function likelyWeek(song: Heard, age: number, scene: Scene, { push = 0, lift = 1 } = {}): number {
  const { fame, spamPenalty = 1, ...reach } = scene;
  const week = { buzzMult: buzzMultiplier(reach.buzz), spamPenalty, diffMod: difficultyFactor() };
  const { streamPerSong } = getLevelCeilings();
  const played = naturalStreams(song, age, reach, week) + push;
  const capped = capForNewcomer(played, song, age, fame, ceilingOf(song, streamPerSong));
  return Math.floor(Math.min(capped * lift, viralCeilingOf(song, streamPerSong)));
}

/** What the first week of a song that is out, and of which nothing was counted yet, will likely bring. */
export function firstWeekAhead(song: Song): number {
  const { fans, buzz } = state;
  const scene = { fans, buzz, fame: earlyCareerFactor(), spamPenalty: spamPenalty(recentSingles().length) };
  const lift = song.project === null ? 1 : projectWith(song.project)?.launchLift;
  return atLuck(0.5, () => likelyWeek(song, 0, scene, { push: song._albumLaunchBoost, lift }));
}
