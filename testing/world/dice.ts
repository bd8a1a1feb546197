import { seededChance } from '../../src/core/chance';

export type Dice = ReturnType<typeof dice>;

/** Chance that belongs to one invented world: it comes out the same every time and leaves the game's own alone. */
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
