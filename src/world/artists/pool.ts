import { BUILT_IN_ARTISTS } from '../../data/artist-names.data';

export interface PoolArtist {
  /** The name in the game's tables, or the id of an artist whom the player created. */
  original: string;
  /** The name that the player uses. */
  name: string;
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
