import type { MerchItem } from '../../../core/record/merch';
import { state } from '../../../core/state';

/** The prices in dollars that fans find fair. */
const FAIR_PRICES: Partial<Record<string, number>> = {
  hoodie: 60,
  tshirt: 30,
  vinyl: 40,
  cd: 15,
  poster: 15,
  fragrance: 90,
  beanie: 25,
  tote: 20,
};
const FAIR_PRICE = 30;
/** The fair price of a cassette in a bundle, which is lower than when sold alone. */
const BUNDLED_CASSETTE = 22;

const fairPrice = (type: string): number => FAIR_PRICES[type] ?? FAIR_PRICE;
/** What a price becomes if the product is signed or limited. */
const asSpecial = (price: number, { signed, limited }: Pick<MerchItem, 'signed' | 'limited'>): number =>
  price * (signed ? 1.8 : 1) * (limited ? 1.15 : 1);

/** The fair price of one unit. */
export const fairValue = (item: MerchItem): number => asSpecial(fairPrice(item.type), item);

/** The fair price of these products together. */
export const fairBundlePrice = (parts: readonly MerchItem[]): number =>
  Math.round(parts.reduce((sum, part) => sum + bundledValue(part), 0));

const bundledValue = (part: MerchItem): number =>
  part.type === 'cassette' ? asSpecial(BUNDLED_CASSETTE, part) : fairValue(part);

/** The price among collectors. */
export function resaleValue({ price, stock = 0, maxStock, limited, signed }: MerchItem): number {
  const sold = maxStock ? Math.min(1, (maxStock - stock) / maxStock) : 0;
  const hype = Math.min(1.2, state.buzz / 2_000);
  return Math.round(price * (1 + hype + sold * 0.8 + (limited ? 0.4 : 0) + (signed ? 0.6 : 0)));
}
