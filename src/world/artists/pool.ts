import { pick } from '../../core/chance';
import type { ReachTier } from '../../core/record/chart';
import { BUILT_IN_ARTISTS } from '../../data/artist-names.data';
import { npcReachTier } from './reach-tier';

/**
 * The names of all invented artists of the running career. It is replaced whole, never changed in place, and starts
 * anew with every career that is opened.
 */
export let FAKE_ARTISTS: readonly string[] = BUILT_IN_ARTISTS;

export function replaceArtistPool(names: readonly string[]): void {
  FAKE_ARTISTS = names;
}

export function resetArtistPool(): void {
  FAKE_ARTISTS = BUILT_IN_ARTISTS;
}

let ranked = { pool: [] as readonly string[], tiers: {} as Partial<Record<ReachTier, string[]>> };

function artistsOfTier(tier: ReachTier): readonly string[] {
  if (ranked.pool !== FAKE_ARTISTS) {
    ranked = { pool: FAKE_ARTISTS, tiers: {} };
    for (const name of FAKE_ARTISTS) {
      ranked.tiers[npcReachTier(name)] ??= [];
      ranked.tiers[npcReachTier(name)]!.push(name);
    }
  }
  return ranked.tiers[tier] ?? [];
}

/** A random artist with that reach, or any artist when nobody has it. */
export function npcArtistFromTier(tier: ReachTier): string {
  return pick(artistsOfTier(tier)) ?? pick(FAKE_ARTISTS) ?? 'Artist';
}
