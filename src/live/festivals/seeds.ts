import { pick } from '../../core/chance';

/** Seeds for posters, acts and headlines: the same festival, year and week always give the same result. */

/** A number from 0 up to 1 that only depends on the seed. */
export function _fesRnd(seed: number): number {
  const wave = Math.sin(seed * 12.9898) * 43758.5453;
  return wave - Math.floor(wave);
}

/** Turns a text into a seed from 0 to 99,999. */
export function _fesSeed(text: string): number {
  let seed = 0;
  for (let index = 0; index < text.length; index++) seed = (seed * 31 + text.charCodeAt(index)) % 100_000;
  return seed;
}

/** One entry of the list, chosen by the seed or, without one, by chance. An empty text if the list is empty. */
export function _fesPick<Entry>(list: readonly Entry[], seed?: number): Entry | '' {
  const chosen = seed === undefined ? pick(list) : list[Math.abs(Math.floor(seed)) % list.length];
  return chosen ?? '';
}
