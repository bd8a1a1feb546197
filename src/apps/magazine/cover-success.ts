import { uniform } from '../../core/chance';
import { count, within } from '../../core/numbers';
import { state } from '../../core/state';

/** The effect of a cover on the artist. */
export interface CoverSuccess {
  /** From 35 to 99. */
  score: number;
  /** The number of readers. */
  reach: number;
  fansGained: number;
  /** Hype for the project in the story. The career gets a part of it as buzz. */
  hype: number;
}

/** `multi` is the reach factor of the magazine. */
export function coverSuccess(multi: number): CoverSuccess {
  const audience = count(state.fans) + 30 * count(state.buzz);
  const luck = uniform(0, 28);
  const renown = 32 + 8 * Math.log10(audience + 10) + 0.17 * count(state.skills.charisma);
  const score = within(35, Math.round(renown + 8 * multi + luck), 99);
  const readers = (8_000 + 0.08 * audience) * multi * (0.7 + score / 48);
  const reach = Math.floor(within(2_500, readers, 180_000_000));
  return {
    score,
    reach,
    fansGained: Math.floor(reach * (0.0015 + score / 50_000)),
    hype: Math.floor(120 + 14 * score),
  };
}
