import { remembered } from '../../core/remembered';

const keyOf = remembered((name) =>
  name
    .toLowerCase()
    .replace(/[^a-z0-9]/g, '')
    .replace(/(.)\1+/g, '$1'),
);

/**
 * The same key means the same artist: "Zed Lumo", "ZED LUMMO" and "zed-lumo!". Empty if the name has no Latin letters
 * or digits.
 */
export function npcNameKey(name: unknown): string {
  return keyOf(String(name ?? ''));
}

/**
 * The key for merging lists of artists. Names in other scripts are used as they are, because `npcNameKey` is empty for
 * all of them.
 */
export function identityKey(name: unknown): string {
  return (
    npcNameKey(name) ||
    String(name ?? '')
      .trim()
      .toLowerCase()
  );
}

const RANGE = 2 ** 31;

export function npcHandleHash(handle: string): number {
  let hash = 0;
  for (let index = 0; index < handle.length; index++) hash = (hash * 31 + handle.charCodeAt(index)) % RANGE;
  return hash;
}

/**
 * A pseudo-random number from 0 up to 2^31 that depends on the artist's name and on `index`. The rounding errors
 * matter: with exact arithmetic, known artists would get other profiles.
 */
export function npcDraw(seed: number, index: number): number {
  return (seed * (index + 1) * 1_103_515_245 + 12_345) % RANGE;
}
