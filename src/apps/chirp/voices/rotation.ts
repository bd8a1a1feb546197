import { state } from '../../../core/state';
import { npcHandleHash } from '../../../world/artists/artist-name';

/**
 * The text whose turn it is. All others of the list come before it returns, so a list that is used once a week needs no
 * memory: with six texts nobody reads the same twice in a month. Every career begins at another place.
 */
export function inTurn<T>(texts: readonly T[], turn = state.week): T {
  return texts[(npcHandleHash(state.name) + turn) % texts.length]!;
}
