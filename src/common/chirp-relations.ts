import { readNumber } from '../core/numbers';
import { state } from '../core/state';
import { handleOf } from './accounts';

const STRANGERS = 50;

/** How much an account likes the player, from 0 to 100. */
export function chirpRelation(handle: string): number {
  const { chirpRelations } = state;
  return (Object.hasOwn(chirpRelations, handle) ? readNumber(chirpRelations[handle]) : null) ?? STRANGERS;
}

/** Whoever dislikes the player is reconciled, at most by this much. */
export function soothe(amount: number): void {
  for (const handle of Object.keys(state.chirpRelations)) {
    const grudge = STRANGERS - chirpRelation(handle);
    if (grudge > 0) adjustChirpRelationship(handle, Math.min(amount, grudge));
  }
}

export function adjustChirpRelationship(handle: string, amount: number): void {
  if (!handle || handle === handleOf(state.name)) return;
  const score = Math.min(100, Math.max(0, chirpRelation(handle) + amount));
  state.chirpRelations = { ...state.chirpRelations, [handle]: score };
}
