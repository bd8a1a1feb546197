import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { CEILING_DIFFICULTY, type CeilingScale, LEVEL_CEILINGS } from './level-ceilings.data';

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

export function getLevelCeilings(careerLevel = state.careerLevel): LevelCeilings {
  const index = Math.trunc(Math.min(LEVEL_CEILINGS.length - 1, Math.max(0, careerLevel)));
  const { fans, streamPerSong, perStreamBonus } = LEVEL_CEILINGS[index]!;
  const { fanMult, streamMult, overshoot } = scaleOf(state.difficulty);
  return {
    level: index + 1,
    fansHard: Math.floor(fans * fanMult * overshoot),
    fansSoft: Math.floor(fans * fanMult),
    streamPerSong: Math.floor(streamPerSong * streamMult * overshoot),
    perStreamBonus,
    overshoot,
  };
}

/** The most weekly streams for a song that is shared on social apps. */
export const viralCeilingOf = (
  { socialViralScore }: { socialViralScore: number },
  streamPerSong: number,
): number => streamPerSong * (1 + Math.min(0.75, socialViralScore / 135));

function scaleOf(difficulty: string): CeilingScale {
  const isListed = Object.hasOwn(CEILING_DIFFICULTY, difficulty);
  return CEILING_DIFFICULTY[isListed ? (difficulty as keyof typeof CEILING_DIFFICULTY) : 'medium'];
}

const full = (part: number): number => Math.min(1, Math.max(0, part));

/** How established the artist is, from 0 for a complete newcomer to 1. The lower it is, the slower they grow. */
export function earlyCareerFactor(): number {
  const { week, fans, careerLevel } = state;
  const time = full((week - 1) / 12);
  const traction = 0.6 * full(fans / 20_000) + 0.4 * full(releasedSongs().length / 3);
  const level = full(careerLevel / 2);
  return Math.min(1, 0.5 * time + 0.35 * traction + 0.15 * level);
}
