import { isReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { CEILING_DIFFICULTY, type CeilingScale, LEAST_CEILINGS, LEVEL_CEILINGS } from './level-ceilings.data';

/** What a career can reach at a level and its difficulty. */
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

const indexOf = (careerLevel: number): number =>
  Math.trunc(Math.min(LEVEL_CEILINGS.length - 1, Math.max(0, careerLevel)));

export function getLevelCeilings(careerLevel = state.careerLevel): LevelCeilings {
  const index = indexOf(careerLevel);
  const { fans, streamPerSong, perStreamBonus } = LEVEL_CEILINGS[index]!;
  const least = LEAST_CEILINGS[index]!;
  const { fanMult, streamMult, overshoot } = scaleOf(state.difficulty);
  return {
    level: index + 1,
    fansHard: Math.max(least.fans, fansOfLevel(careerLevel)),
    fansSoft: Math.max(least.fans, Math.floor(fans * fanMult)),
    streamPerSong: Math.max(least.streamPerSong, Math.floor(streamPerSong * streamMult * overshoot)),
    perStreamBonus,
    overshoot,
  };
}

/** How many of the listeners whom a song can have at medium difficulty it can have on this one. */
export const listenersOfDifficulty = (): number => scaleOf(state.difficulty).streamMult;

/** The fans whom an artist of the level has on this difficulty, also where the next level asks for more of them. */
export function fansOfLevel(careerLevel = state.careerLevel): number {
  const { fanMult, overshoot } = scaleOf(state.difficulty);
  return Math.floor(LEVEL_CEILINGS[indexOf(careerLevel)]!.fans * fanMult * overshoot);
}

/** The weeks in which the songs of an older career come to what they are worth: no week may look like a fault. */
const SETTLING = 12;

/** How much listeners make of a song beside one of 50. */
export function appeal(quality: number): number {
  const { week, qualityHeardFrom = -SETTLING } = state;
  const settled = full((week - qualityHeardFrom) / SETTLING);
  return 1 + (quality / 100 - 0.5) * settled;
}

/** What a song can have of its level's weekly streams: all of them from a quality of 50 on. */
export const ceilingOf = ({ quality }: { quality: number }, streamPerSong: number): number =>
  streamPerSong * Math.min(1, appeal(quality));

/** What it can have once people pass it on. */
export const viralCeilingOf = (
  song: { quality: number; socialViralScore: number },
  streamPerSong: number,
): number => ceilingOf(song, streamPerSong) * (1 + Math.min(0.75, song.socialViralScore / 135));

function scaleOf(difficulty: string): CeilingScale {
  const isListed = Object.hasOwn(CEILING_DIFFICULTY, difficulty);
  return CEILING_DIFFICULTY[isListed ? (difficulty as keyof typeof CEILING_DIFFICULTY) : 'medium'];
}

const full = (part: number): number => Math.min(1, Math.max(0, part));

/**
 * How far an artist has come from being nobody: 0 holds growth back the most, 1 no longer does. `coming` are songs that
 * are counted as if they were out, in so many weeks.
 */
export function earlyCareerFactor(coming = 0, weeks = 0): number {
  const released = coming + state.songs.filter(isReleased).length;
  const time = full((state.week + weeks - 1) / 12);
  const traction = 0.6 * full(state.fans / 20_000) + 0.4 * full(released / 3);
  const level = full(state.careerLevel / 2);
  return Math.min(1, 0.5 * time + 0.35 * traction + 0.15 * level);
}
