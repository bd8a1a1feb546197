import { isReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import {
  CEILING_DIFFICULTY,
  type CeilingScale,
  LEAST_CEILINGS,
  LEVEL_CEILINGS,
  MOST_FANS,
} from './level-ceilings.data';

/** The limits of a career at its level and difficulty. */
export interface LevelCeilings {
  /** From 1 to 15. */
  level: number;
  /** The highest number of fans, with and without the overshoot. */
  fansHard: number;
  fansSoft: number;
  /** Weekly streams of one song, with the overshoot. */
  streamPerSong: number;
  perStreamBonus: number;
  overshoot: number;
}

const indexOf = (careerLevel: number): number =>
  Math.trunc(Math.min(LEVEL_CEILINGS.length - 1, Math.max(0, careerLevel)));

export function getLevelCeilings(careerLevel = state.careerLevel): LevelCeilings {
  const index = indexOf(careerLevel);
  const { fans, streamPerSong, perStreamBonus } = LEVEL_CEILINGS[index]!;
  const least = LEAST_CEILINGS[index]!;
  const { fanMult, streamMult, overshoot } = scaleOf(state.difficulty);
  return {
    level: index + 1,
    fansHard: Math.min(MOST_FANS, Math.max(least.fans, fansOfLevel(careerLevel))),
    fansSoft: Math.min(MOST_FANS, Math.max(least.fans, Math.floor(fans * fanMult))),
    streamPerSong: Math.max(least.streamPerSong, Math.floor(streamPerSong * streamMult * overshoot)),
    perStreamBonus,
    overshoot,
  };
}

/** How much a song can stream at this difficulty, compared with medium. */
export const listenersOfDifficulty = (): number => scaleOf(state.difficulty).streamMult;

/** The number of fans that is normal for the level at this difficulty, even if the next level asks for more. */
export function fansOfLevel(careerLevel = state.careerLevel): number {
  const { fanMult, overshoot } = scaleOf(state.difficulty);
  return Math.floor(LEVEL_CEILINGS[indexOf(careerLevel)]!.fans * fanMult * overshoot);
}

/**
 * In older careers, song quality mattered less. Their songs adapt over this many weeks, so that no single week looks
 * like a bug.
 */
const SETTLING = 12;

/** How much a song's quality attracts listeners, compared with a quality of 50. */
export function appeal(quality: number): number {
  const { week, qualityHeardFrom = -SETTLING } = state;
  const settled = full((week - qualityHeardFrom) / SETTLING);
  return 1 + (quality / 100 - 0.5) * settled;
}

/** The most weekly streams for a song of this quality. From 50 on it gets the full limit of the level. */
export const ceilingOf = ({ quality }: { quality: number }, streamPerSong: number): number =>
  streamPerSong * Math.min(1, appeal(quality));

/** The same limit for a song that is shared on social apps. */
export const viralCeilingOf = (
  song: { quality: number; socialViralScore: number },
  streamPerSong: number,
): number => ceilingOf(song, streamPerSong) * (1 + Math.min(0.75, song.socialViralScore / 135));

function scaleOf(difficulty: string): CeilingScale {
  const isListed = Object.hasOwn(CEILING_DIFFICULTY, difficulty);
  return CEILING_DIFFICULTY[isListed ? (difficulty as keyof typeof CEILING_DIFFICULTY) : 'medium'];
}

const full = (part: number): number => Math.min(1, Math.max(0, part));

/** How established the artist is, from 0 for a complete newcomer to 1. The lower it is, the slower they grow. */
export function earlyCareerFactor(): number {
  const { week, fans, careerLevel, songs } = state;
  const time = full((week - 1) / 12);
  const traction = 0.6 * full(fans / 20_000) + 0.4 * full(songs.filter(isReleased).length / 3);
  const level = full(careerLevel / 2);
  return Math.min(1, 0.5 * time + 0.35 * traction + 0.15 * level);
}
