/** The first letters of the first two words that have one. */
export function initials(name: string): string {
  const letters = name
    .normalize('NFC')
    .split(/\s+/)
    .map((word) => /[\p{L}\p{N}]/u.exec(word)?.[0].toUpperCase())
    .filter(Boolean);
  return letters.slice(0, 2).join('') || '♪';
}

/** A hue from 0 to 359 that a name keeps, however it is spaced or capitalised. */
export function hueOf(name: string): number {
  let hash = 0;
  for (const letter of name.trim().toLowerCase()) hash = (hash * 31 + letter.codePointAt(0)!) >>> 0;
  // Neighbouring names would get neighbouring hues: the golden angle throws them apart.
  return Math.floor((hash * 137.508) % 360);
}
