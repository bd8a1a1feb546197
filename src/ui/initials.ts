/** The first letters of the first two words. */
export function initials(name: string): string {
  const letters = name
    .normalize('NFC')
    .split(/\s+/)
    .map((word) => /[\p{L}\p{N}]/u.exec(word)?.[0].toUpperCase())
    .filter(Boolean);
  return letters.slice(0, 2).join('') || '♪';
}

/** A hue from 0 to 359 that is always the same for this name, however it is spaced or capitalised. */
export function hueOf(name: string): number {
  let hash = 0;
  for (const letter of name.trim().toLowerCase()) hash = (hash * 31 + letter.codePointAt(0)!) >>> 0;
  // Similar names would get similar hues. Multiplying by the golden angle spreads them out.
  return Math.floor((hash * 137.508) % 360);
}
