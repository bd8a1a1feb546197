/**
 * Text sizes follow two wishes. `--cvt-text-size` is the player's for this career, in percent. `--cvt-more-text` is the
 * phone's, for everybody with weak eyes: 0 as designed, 1 for text twice as large. As on every phone, large text then
 * grows less than small text.
 */
export const followingSize = (designed: string, growth: number): string =>
  `calc(${designed} * var(--cvt-text-size) / 100 * (1 + ${growth} * var(--cvt-more-text)))`;

/** How much text of this size grows when small text doubles. */
export function growthOf(pixels: number): number {
  const [, growth] = GROWTH.find(([size]) => pixels <= size) ?? [0, 0.1];
  return growth;
}

const GROWTH = [
  [12, 1],
  [15, 0.8],
  [20, 0.65],
  [24, 0.5],
  [32, 0.25],
] as const;

/** For a size that depends on the text: like those in the style sheets it follows both wishes. */
export const textSize = (pixels: number): string => followingSize(`${pixels}px`, growthOf(pixels));
