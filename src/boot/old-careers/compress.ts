/** Above the cap a figure grows only by its logarithm: inflated ones come down and keep their order. */
export function compress(figure: number, cap: number): number {
  return figure > cap ? Math.floor(cap * (1 + Math.log10(figure / cap))) : figure;
}
