import { pick } from '../../core/chance';

/** Bills, booked acts and headlines are drawn by these: the same festival, year and week always give the same. */

/** A number from 0 up to 1 that depends on nothing but its seed. */
export function _fesRnd(seed: number): number {
  const wave = Math.sin(seed * 12.9898) * 43758.5453;
  return wave - Math.floor(wave);
}

/** The seed that a text gives, from 0 to 99,999. */
export function _fesSeed(text: string): number {
  let seed = 0;
  for (let index = 0; index < text.length; index++) seed = (seed * 31 + text.charCodeAt(index)) % 100_000;
  return seed;
}

/** One of the list: by the seed, or by chance without one. The empty text of an empty list. */
export function _fesPick<Entry>(list: readonly Entry[], seed?: number): Entry | '' {
  const chosen = seed === undefined ? pick(list) : list[Math.abs(Math.floor(seed)) % list.length];
  return chosen ?? '';
}
