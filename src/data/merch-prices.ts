/** What the things of a merch store usually sell for, in dollars. */
export const USUAL_PRICES = {
  fragrance: 90,
  hoodie: 60,
  tshirt: 30,
  vinyl: 40,
  vinyl7: 28,
  cd: 15,
  poster: 15,
  beanie: 25,
  tote: 20,
  cassette: 22,
} as const;

export const usualPrice = (type: string): number =>
  (USUAL_PRICES as Readonly<Record<string, number>>)[type] ?? 25;
