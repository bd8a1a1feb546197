import { figure } from '../../core/figures';
import { state } from '../../core/state';
import { CEILING_DIFFICULTY, type CeilingScale, LEVEL_CEILINGS } from './level-ceilings.data';

/** What the career can reach at its present level and difficulty. */
export interface LevelCeilings {
  /** From 1 to 15. */
  level: number;
  /** Fans, with the overshoot and without it. */
  fansHard: number;
  fansSoft: number;
  /** Weekly streams of one song, with the overshoot. */
  streamPerSong: number;
  perStreamBonus: number;
  overshoot: number;
}

export function getLevelCeilings(): LevelCeilings {
  const index = Math.trunc(Math.min(LEVEL_CEILINGS.length - 1, Math.max(0, figure(state.careerLevel))));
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

function scaleOf(difficulty: string): CeilingScale {
  const isListed = Object.hasOwn(CEILING_DIFFICULTY, difficulty);
  return CEILING_DIFFICULTY[isListed ? (difficulty as keyof typeof CEILING_DIFFICULTY) : 'medium'];
}
