export const BARS = 80;
export const HEIGHT = 56;

/** The heights of the bars of a song's waveform, in pixels. They depend on nothing but its id. */
export function waveOf(id: number): number[] {
  const seed = id || 1;
  return Array.from({ length: BARS }, (_, place) => {
    const swing = 0.38 * Math.sin(0.62 * place + seed) + 0.18 * Math.sin(1.55 * place + 0.5 * seed);
    return Math.floor((swing + 0.55) * 44 + 8);
  });
}

/** The reflection below a bar. */
export const mirrorOf = (height: number): number => Math.max(3, Math.floor(0.35 * height));

/** The bars from one place to another as one shape, which draws faster than 80 elements. */
export const shapeOf = (heights: readonly number[], from: number, to: number): string =>
  heights
    .slice(from, to)
    .map((height, place) => `M${from + place + 0.15} ${HEIGHT - height}h.7v${height}h-.7z`)
    .join('');
