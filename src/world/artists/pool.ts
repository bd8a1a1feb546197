import type { ReachTier } from '../../core/record/chart';
import { BUILT_IN_ARTISTS } from '../../data/artist-names.data';

export interface PoolArtist {
  /** The name in the game's tables, or the id of an artist whom the player created. */
  original: string;
  /** The name that the player uses. */
  name: string;
  /** The first name of an artist whom the player created. */
  createdAs?: string;
  /** How popular the player has made the artist. */
  raisedTo?: ReachTier;
}

/** The name fields of an artist in the chart world, so that they can be matched with the pool. */
export const namesOf = ({ original, name }: PoolArtist): { name: string; _orig?: string } =>
  original === name ? { name } : { name, _orig: original };

const asTablesSay = (names: readonly string[]): PoolArtist[] =>
  names.map((name) => ({ original: name, name }));

const BUILT_IN = asTablesSay(BUILT_IN_ARTISTS);

/**
 * All invented artists of the running career. The list is replaced, never changed, and is built anew when a career is
 * opened.
 */
export let ARTIST_POOL: readonly PoolArtist[] = BUILT_IN;
/** The names in `ARTIST_POOL`. */
export let FAKE_ARTISTS: readonly string[] = BUILT_IN_ARTISTS;

export function replaceArtistPool(pool: readonly PoolArtist[]): void {
  ARTIST_POOL = pool;
  FAKE_ARTISTS = pool.map(({ name }) => name);
}

export const foundArtistPool = (names: readonly string[]): void => replaceArtistPool(asTablesSay(names));
export const resetArtistPool = (): void => replaceArtistPool(BUILT_IN);

let listed = { pool: [] as readonly PoolArtist[], byName: new Map<string, PoolArtist>() };

/** The artist who has this name today. */
export function artistCalled(name: string): PoolArtist | undefined {
  if (listed.pool !== ARTIST_POOL) {
    listed = { pool: ARTIST_POOL, byName: new Map(ARTIST_POOL.map((artist) => [artist.name, artist])) };
  }
  return listed.byName.get(name);
}

/**
 * The name that an artist began with. Their music, their past and their character are worked out from it, so that they
 * stay the same person when the player renames them.
 */
export function firstNameOf(name: string): string {
  const artist = artistCalled(name);
  return artist?.createdAs ?? artist?.original ?? name;
}
