import { uniform } from '../../core/chance';
import { state } from '../../core/state';

/** The most buzz of an artist who asks the player for a verse. The higher the player's level, the bigger the names. */
export const biggestAsking = (): number =>
  state.buzz * (state.careerLevel >= 11 ? 2 : state.careerLevel >= 8 ? 1.3 : 0.8);

/** What an artist with this much buzz pays the player for a verse. Stars don't pay more than those who ask for one. */
export const verseFee = (buzz: number): number =>
  Math.floor(Math.min(buzz, biggestAsking()) * 8 + state.buzz * 3 + uniform(0, 2_000));
