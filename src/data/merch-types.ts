/** All types of products. The order is that of the lists in the game. */
export type MerchType = keyof typeof MERCH_TYPES;

interface TypeRow {
  name: string;
  /** A short name for small cards. */
  short: string;
  /** The fixed cost of a production run in dollars. At least 250 is charged. */
  cost: number;
  /** The usual selling price. */
  basePrice: number;
  /** How a picture is fitted to the product. */
  designFit: 'contain' | 'cover' | 'fill';
  /** The shape of the picture on small photos of the product. Without one, it is a rectangle. */
  designShape?: 'circle';
  /** The default colour. */
  colour: string;
  kind: 'apparel' | 'record' | 'cd' | 'cassette' | 'fragrance';
}

export const MERCH_TYPES = {
  tshirt: {
    name: 'T-Shirt',
    short: 'T-Shirt',
    cost: 150,
    basePrice: 30,
    designFit: 'contain',
    colour: '#ffffff',
    kind: 'apparel',
  },
  hoodie: {
    name: 'Hoodie',
    short: 'Hoodie',
    cost: 300,
    basePrice: 60,
    designFit: 'contain',
    colour: '#ffffff',
    kind: 'apparel',
  },
  beanie: {
    name: 'Beanie',
    short: 'Beanie',
    cost: 120,
    basePrice: 25,
    designFit: 'contain',
    designShape: 'circle',
    colour: '#ffffff',
    kind: 'apparel',
  },
  tote: {
    name: 'Tote Bag',
    short: 'Tote Bag',
    cost: 80,
    basePrice: 20,
    designFit: 'contain',
    colour: '#ffffff',
    kind: 'apparel',
  },
  poster: {
    name: 'Glossy Poster',
    short: 'Poster',
    cost: 50,
    basePrice: 15,
    designFit: 'fill',
    colour: '#ffffff',
    kind: 'apparel',
  },
  vinyl: {
    name: '12-inch Vinyl',
    short: '12-inch Vinyl',
    cost: 500,
    basePrice: 40,
    designFit: 'cover',
    designShape: 'circle',
    colour: '#111111',
    kind: 'record',
  },
  vinyl7: {
    name: '7-inch Vinyl',
    short: '7-inch Vinyl',
    cost: 350,
    basePrice: 28,
    designFit: 'cover',
    designShape: 'circle',
    colour: '#111111',
    kind: 'record',
  },
  cd: {
    name: 'Jewel Case CD',
    short: 'CD',
    cost: 200,
    basePrice: 15,
    designFit: 'cover',
    designShape: 'circle',
    colour: '#e8e8e8',
    kind: 'cd',
  },
  cassette: {
    name: 'Cassette Tape',
    short: 'Cassette',
    cost: 180,
    basePrice: 22,
    designFit: 'cover',
    colour: '#111111',
    kind: 'cassette',
  },
  fragrance: {
    name: 'Fragrance',
    short: 'Fragrance',
    cost: 800,
    basePrice: 90,
    designFit: 'contain',
    colour: '#111111',
    kind: 'fragrance',
  },
} satisfies Record<string, TypeRow>;

/** The data of a type. Undefined for bundles. */
export const typeOf = (type: string): TypeRow | undefined =>
  Object.hasOwn(MERCH_TYPES, type) ? MERCH_TYPES[type as MerchType] : undefined;

/** The assumed price of anything else that is sold at shows. */
const ANY_PRICE = 25;
export const usualPrice = (type: string): number => typeOf(type)?.basePrice ?? ANY_PRICE;

export const isMerchType = (type: string): type is MerchType => typeOf(type) !== undefined;

/** The bottles for a fragrance. The first one is the default. */
export const FRAGRANCE_BOTTLES = [
  { id: 'noir', name: 'Noir' },
  { id: 'clear', name: 'Crystal' },
  { id: 'rose', name: 'Rose' },
] as const;
