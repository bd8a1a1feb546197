/**
 * All text sizes depend on two settings. `--cvt-text-size` is the player's choice in this career, in percent.
 * `--cvt-more-text` is the text size of the phone: 0 is normal, 1 is twice as large. As on phones in general, large
 * text grows less than small text.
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

/** For sizes that are worked out in a component. They follow both settings, like those in style sheets. */
export const textSize = (pixels: number): string => followingSize(`${pixels}px`, growthOf(pixels));
