/*
 * Reads and changes the scores in `state.chirpRelations`; an account without a readable score
 * counts as 50.
 */
import { readNumber } from '../core/numbers';
import { state } from '../core/state';
import { handleOf } from './accounts';

const STRANGERS = 50;

/** How much an account likes the player, from 0 to 100. */
export function chirpRelation(handle: string): number {
  const { chirpRelations } = state;
  // `Object.hasOwn` keeps a handle such as "constructor" from finding an inherited property.
  return (Object.hasOwn(chirpRelations, handle) ? readNumber(chirpRelations[handle]) : null) ?? STRANGERS;
}

export function adjustChirpRelationship(handle: string, amount: number): void {
  if (!handle || handle === handleOf(state.name)) return;
  // Clamped after adding: a stranger at 50 who gains 70 ends at 100.
  const score = Math.min(100, Math.max(0, chirpRelation(handle) + amount));
  state.chirpRelations = { ...state.chirpRelations, [handle]: score };
}
