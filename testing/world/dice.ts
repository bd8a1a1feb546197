import { seededChance } from '../../src/core/chance';

export type Dice = ReturnType<typeof dice>;

/**
 * A random generator for one invented world. Gives the same numbers every time and doesn't touch the game's own chance.
 */
export function dice(seed: number) {
  const next = seededChance(seed);
  const whole = (from: number, to: number) => from + Math.floor(next() * (to - from + 1));
  return {
    whole,
    uniform: (from: number, to: number) => from + next() * (to - from),
    chance: (probability: number) => next() < probability,
    pick: <T>(list: readonly T[]): T => list[whole(0, list.length - 1)]!,
  };
}
