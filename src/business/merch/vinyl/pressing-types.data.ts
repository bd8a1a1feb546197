/**
 * Holds the fixed table of pressings, with what each costs, how good it is and how it looks.
 * Prices, the stored item and the studio all look a type up by its name. A name that is not in the
 * table gives the first row, so that row must stay a sensible default. Renaming a row would make
 * stored editions of that type fall back to it.
 */
interface PressingType {
  name: string;
  /** Dollars for each copy, and once for each pressing. */
  unitCost: number;
  /**
   * Charged for the first pressing. Represses have their own flat setup.
   */
  setupCost: number;
  /**
   * The starting quality, to which extra tracks add up to five points, with 100 as the limit.
   */
  quality: number;
  /** The colour of the disc, unless the player picks another. */
  colour: string;
  /**
   * A few words for the player. No cost or quality depends on them.
   */
  line: string;
}

/**
 * Three numbers follow each other here, so the compiler will not notice if they are swapped. The
 * order is cost per copy, setup, quality: 6.5, 1,200 and 88 for Standard Black.
 */
const type = (
  name: string,
  unitCost: number,
  setupCost: number,
  quality: number,
  colour: string,
  line: string,
): PressingType => ({ name, unitCost, setupCost, quality, colour, line });

/** The kinds of records that the pressing plant makes. Stored editions contain their names. */
export const VINYL_PRESSING_TYPES: readonly [PressingType, ...PressingType[]] = [
  type('Standard Black', 6.5, 1_200, 88, '#111111', 'Classic first pressing'),
  type('Colored Vinyl', 8, 1_500, 92, '#7c3aed', 'Collector color pressing'),
  type('Picture Disc', 11, 2_200, 90, '#e5e7eb', 'Artwork printed on the disc'),
  type('Splatter Vinyl', 10, 2_000, 94, '#ec4899', 'Premium multicolor pressing'),
  type('Marbled Vinyl', 10.5, 2_100, 95, '#6366f1', 'Swirled two-tone collector disc'),
  type('Transparent Vinyl', 9.5, 1_850, 93, '#94a3b8', 'Crystal-clear translucent pressing'),
  type('Metallic Vinyl', 11.5, 2_400, 96, '#d4af37', 'Reflective metallic premium disc'),
  type('Glow in the Dark', 12, 2_600, 95, '#84cc16', 'A luminous after-dark edition'),
  type('Signed Edition', 9, 1_800, 98, '#111111', 'Signed copies for collectors'),
  type('Limited Numbered', 10, 1_900, 96, '#f59e0b', 'Individually numbered pressing'),
  type('Clear Crystal', 9, 1_750, 93, '#cbd5e1', 'Crystal-clear collector pressing'),
  type('Smoke Swirl', 10.5, 2_100, 95, '#64748b', 'Clouded translucent smoke effect'),
  type('Galaxy', 11, 2_300, 96, '#312e81', 'Deep-space multicolor swirl'),
  type('Eco Mix', 7.5, 1_350, 89, '#16a34a', 'Unique recycled color blend'),
  type('Neon', 9.5, 1_900, 93, '#f43f5e', 'High-impact fluorescent pressing'),
  type('Pearl', 11.5, 2_450, 96, '#f8fafc', 'Soft shimmering collector finish'),
  type('Gold', 12, 2_600, 97, '#d4af37', 'Premium gold anniversary pressing'),
  type('Silver', 12, 2_600, 97, '#c0c0c0', 'Premium silver collector pressing'),
  type('Dual Tone', 10.5, 2_150, 95, '#0ea5e9', 'Split-color two-tone pressing'),
  type('Color-in-Color', 12.5, 2_800, 97, '#8b5cf6', 'One color suspended inside another'),
  type('Etched Side', 13, 3_000, 98, '#18181b', 'Artwork etched into one side'),
  type('Heavyweight 180g', 9.5, 1_750, 97, '#111111', 'Audiophile heavyweight pressing'),
];

/** Unknown names count as the first type. */
export const pressingType = (name: string | undefined): PressingType =>
  VINYL_PRESSING_TYPES.find((each) => each.name === name) ?? VINYL_PRESSING_TYPES[0];
