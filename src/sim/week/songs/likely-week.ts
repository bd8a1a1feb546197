import type { Song } from '../../../core/record/song';
import { ceilingOf, getLevelCeilings } from '../../model/level-ceilings';
import { buzzMultiplier, difficultyFactor } from '../begin-week';
import { naturalStreams, type Reach } from './natural-streams';
import { capForNewcomer } from './newcomer-cap';

type Played = Pick<Song, 'quality' | 'debutStreams' | 'destinyFactor' | 'project' | 'streams'>;

interface Scene extends Reach {
  /** How far the artist has come from being nobody, from 0 to 1. */
  fame: number;
  /** Streams that the launch of its album adds. */
  boost?: number;
  /** What the plan of its album makes of the first week. */
  lift?: number;
}

/** The road that a week takes with a song, without what only luck could add. Call it `atLuck`: it rolls. */
export function likelyWeek(
  song: Played,
  age: number,
  { fame, boost = 0, lift = 1, ...reach }: Scene,
): number {
  const week = { buzzMult: buzzMultiplier(reach.buzz), spamPenalty: 1, diffMod: difficultyFactor() };
  const ceiling = ceilingOf(song, getLevelCeilings().streamPerSong);
  const played = naturalStreams(song, age, reach, week) + boost;
  return Math.floor(Math.min(capForNewcomer(played, song, age, fame, ceiling) * lift, ceiling));
}
