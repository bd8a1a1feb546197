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
