import { pick } from '../../core/chance';
import type { ReachTier } from '../../core/record/chart';
import { BUILT_IN_ARTISTS } from '../../data/artist-names.data';
import { npcReachTier } from './reach-tier';

export interface PoolArtist {
  /** As the tables call the artist; the id of one whom the player created. */
  original: string;
  /** As the player does. */
  name: string;
}

/** How an entry of the chart world says which artist of the pool it is. */
export const namesOf = ({ original, name }: PoolArtist): { name: string; _orig?: string } =>
  original === name ? { name } : { name, _orig: original };

const asTablesSay = (names: readonly string[]): PoolArtist[] =>
  names.map((name) => ({ original: name, name }));

const BUILT_IN = asTablesSay(BUILT_IN_ARTISTS);

/**
 * All invented artists of the running career. It is replaced whole, never changed in place, and starts anew with every
 * career that is opened.
 */
export let ARTIST_POOL: readonly PoolArtist[] = BUILT_IN;
/** Their names. */
export let FAKE_ARTISTS: readonly string[] = BUILT_IN_ARTISTS;

export function replaceArtistPool(pool: readonly PoolArtist[]): void {
  ARTIST_POOL = pool;
  FAKE_ARTISTS = pool.map(({ name }) => name);
}

export const foundArtistPool = (names: readonly string[]): void => replaceArtistPool(asTablesSay(names));
export const resetArtistPool = (): void => replaceArtistPool(BUILT_IN);

let ranked = { pool: [] as readonly string[], tiers: {} as Partial<Record<ReachTier, string[]>> };

/** Those with that reach. */
export function artistsOfTier(tier: ReachTier): readonly string[] {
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
