/** What the things of a merch store usually sell for, in dollars. */
const USUAL_PRICES: Readonly<Record<string, number>> = {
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
};

export const usualPrice = (type: string): number => USUAL_PRICES[type] ?? 25;
