import { remembered } from '../../core/remembered';

const keyOf = remembered((name) =>
  name
    .toLowerCase()
    .replace(/[^a-z0-9]/g, '')
    .replace(/(.)\1+/g, '$1'),
);

/**
 * Two names with the same key are the same artist: "Zed Lumo", "ZED LUMMO" and "zed-lumo!". Empty for a name without
 * Latin letters or digits.
 */
export function npcNameKey(name: unknown): string {
  return keyOf(String(name ?? ''));
}

/**
 * The key by which lists of artists are merged. Names in other scripts stand for themselves, else all of them would be
 * one artist.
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
 * The draw that an artist's name gives for figure number `index`, from 0 up to 2^31. Every step is rounded as doubles
 * are: with exact arithmetic known artists would get other profiles.
 */
export function npcDraw(seed: number, index: number): number {
  return (seed * (index + 1) * 1_103_515_245 + 12_345) % RANGE;
}
