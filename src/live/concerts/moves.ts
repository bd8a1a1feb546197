import { chance, uniform } from '../../core/chance';
import { state } from '../../core/state';

export type StageMove = 'hype' | 'sing' | 'dance' | 'interact';

/** What the player says and does on stage, and the hype that it brings. */
export const MOVES: Record<StageMove, () => readonly [says: string, hype: number]> = {
  hype: () => ['MAKE SOME NOISE! 📣', 10],
  sing: () => (uniform(0, 100) < state.skills.vocals ? ['Flawless Note! 🎵', 15] : ['Decent Vocals.', 5]),
  dance: () => (chance(0.2) ? ['Tripped! 💀', -5] : ['Sick Moves! 🕺', 12]),
  interact: () => ['Fan Love! ❤️', 8],
};
