/** Darker colours than this can't be read on the dark lower part of a cover. */
const DARKEST = 0.32;

/** The colour itself, or white if it would be too dark. */
export function inkOnDark(colour: string): string {
  return brightness(colour) < DARKEST ? '#fff' : colour;
}

export const isDark = (colour: string, darkest = DARKEST): boolean => brightness(colour) < darkest;

/** The perceived brightness from 0 to 1. Anything that isn't a hexadecimal colour counts as bright. */
function brightness(colour: string): number {
  const digits = /^#([\da-f]{3}|[\da-f]{6})$/i.exec(colour)?.[1];
  if (!digits) return 1;
  const size = digits.length / 3;
  const [red, green, blue] = [0, 1, 2].map((place) => {
    const part = digits.slice(place * size, (place + 1) * size);
    return Number.parseInt(size === 1 ? part + part : part, 16) / 255;
  }) as [number, number, number];
  return 0.299 * red + 0.587 * green + 0.114 * blue;
}
