export { handleOf as npcHandle } from '../../common/accounts';

const RANGE = 2 ** 31;

export function npcHandleHash(handle: string): number {
  let hash = 0;
  for (let index = 0; index < handle.length; index++) hash = (hash * 31 + handle.charCodeAt(index)) % RANGE;
  return hash;
}

/**
 * The draw that an artist's name gives for figure number `index`, from 0 up to 2^31. Every step is rounded as doubles
 * are: with exact arithmetic known artists would get other profiles.
 */
export function npcDraw(seed: number, index: number): number {
  return (seed * (index + 1) * 1_103_515_245 + 12_345) % RANGE;
}
