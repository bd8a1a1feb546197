/**
 * Lists the artists for features, written as short rows under their tier and unfolded into full
 * entries when the module loads. The tier of an entry comes from the key that its row stands
 * under, and the order of the result is that of the keys and rows as written. The tiers don't
 * overlap: from one to the next, every price and buzz requirement is higher and every willingness
 * is lower.
 */
export type RosterTier = 'Bedroom' | 'Street' | 'Rising' | 'Global Star' | 'Superstar' | 'Legend' | 'Iconic';

/** An artist who can be booked for a feature. */
export interface CollabRosterEntry {
  /**
   * Some of these artists are also in `BUILT_IN_ARTISTS`, such as "Femzo" and "Tariqo", with
   * exactly the same spelling. A rename has to be made in both places to keep them the same.
   */
  name: string;
  /**
   * Not part of a row. To move an artist to another tier, move the row under the other key and
   * adjust its numbers to that tier.
   */
  tier: RosterTier;
  /** The buzz that the player needs. */
  buzz: number;
  /** Dollars. */
  price: number;
  /**
   * Free text, not limited to a fixed set. Some artists have a mixed one, such as "Pop/Rap", which
   * an exact comparison with "Pop" doesn't match.
   */
  genre: string;
  /** The basic chance that the artist agrees. */
  willingness: number;
}

/**
 * The order differs from the fields of the entry: the genre comes second and the buzz stands
 * before the price. The last three are all plain numbers, so the compiler doesn't notice when two
 * are swapped. `['Marnie Busstop', 'Pop', 25, 10_000, 0.8]` needs a buzz of 25, costs $10,000 and
 * has a basic chance of 80%.
 */
type Row = [name: string, genre: string, buzz: number, price: number, willingness: number];

/**
 * The `Record` type demands a list for every tier and refuses unknown keys. That is what the cast
 * to `RosterTier` below relies on, since `Object.entries` gives the keys back as plain strings.
 * The keys also set the order of the tiers in the finished roster, so a new tier belongs between
 * its neighbours in price.
 */
const ROWS: Record<RosterTier, Row[]> = {
  Bedroom: [
    ['Closet Booth Clay', 'Hip-Hop', 0, 500, 0.95],
    ['Ellie Laptop', 'Pop', 0, 800, 0.95],
    ['Basement Bray', 'Drill', 0, 1_200, 0.9],
    ['Quiet Neighbour', 'R&B', 0, 2_000, 0.9],
  ],
  Street: [
    ['Wasiu Roadside', 'Afrobeats', 20, 5_000, 0.85],
    ['Kerbside Kev', 'Drill', 20, 8_000, 0.85],
    ['Marnie Busstop', 'Pop', 25, 10_000, 0.8],
    ['Corner Shop Teo', 'UK Rap', 30, 15_000, 0.8],
    ['Shanelle Stairwell', 'R&B', 35, 18_000, 0.78],
  ],
  Rising: [
    ['Southlawn Will', 'Drill', 80, 50_000, 0.72],
    ['Dontae Wick', 'Hip-Hop', 80, 55_000, 0.72],
    ['OT Kilo', 'Trap', 100, 80_000, 0.7],
    ['Sosa Bellair', 'Trap', 100, 85_000, 0.68],
    ['Marquell Pitts', 'Hip-Hop', 110, 90_000, 0.68],
    ['Risa Montego', 'Hip-Hop', 90, 65_000, 0.7],
    ['Tycoon Reese', 'Rap', 120, 100_000, 0.65],
    ['Kenzie Blocks', 'Pop/Rap', 85, 60_000, 0.72],
  ],
  'Global Star': [
    ['Kojo Bamboo', 'Afropop', 200, 250_000, 0.62],
    ['Adewale Sunset', 'Afrobeats', 200, 220_000, 0.62],
    ['Marz Peckham', 'UK Rap', 220, 300_000, 0.6],
    ['Kairo Southgate', 'UK Rap', 230, 320_000, 0.58],
    ['Chioma Satin', 'Afropop', 210, 280_000, 0.6],
    ['Folake Breeze', 'Afropop', 200, 240_000, 0.62],
    ['Sunny Onitsha', 'Afropop', 200, 230_000, 0.62],
    ['Heat Index', 'Trap', 250, 400_000, 0.58],
    ['Lando Frost', 'Trap', 250, 380_000, 0.58],
    ['Baby Canela', 'Reggaeton', 260, 420_000, 0.6],
    ['Brisa Montero', 'Latin Pop', 240, 350_000, 0.58],
    ['Bruk Wild', 'Grime', 240, 360_000, 0.56],
  ],
  Superstar: [
    ['Femzo', 'Afrobeats', 500, 900_000, 0.5],
    ['Efua Sunrise', 'Afropop', 500, 850_000, 0.5],
    ['Corina Tull', 'R&B', 520, 950_000, 0.5],
    ['Tariqo', 'Pop/Rap', 550, 1_000_000, 0.48],
    ['Kid Sovereign', 'Pop/Rap', 600, 1_200_000, 0.48],
    ['Roman Cashmere', 'Trap', 650, 1_500_000, 0.45],
    ['Cosmo Freight', 'Hip-Hop', 700, 1_800_000, 0.42],
    ['Relo Vaughn', 'Hip-Hop', 680, 1_600_000, 0.44],
    ['Nine Lanterns', 'Trap', 600, 1_200_000, 0.46],
    ['Jet Marquis', 'Trap', 620, 1_300_000, 0.45],
    ['Don Malecon', 'Reggaeton', 700, 1_800_000, 0.42],
    ['Zenobia Wels', 'Hip-Hop', 600, 1_500_000, 0.46],
  ],
  Legend: [
    ['Grand Marshal Tee', 'Hip-Hop', 1_000, 3_500_000, 0.3],
    ['Delfine Monteith', 'Pop/R&B', 1_200, 5_000_000, 0.25],
    ['Deacon Knox', 'Hip-Hop', 1_200, 4_500_000, 0.28],
    ['Ruffus Sterling', 'Hip-Hop', 1_100, 4_000_000, 0.28],
    ['Profesor Brass', 'Hip-Hop', 1_000, 4_000_000, 0.3],
    ['Odette Farowe', 'Pop', 1_000, 4_200_000, 0.28],
    ['Isaiah Meriday', 'Pop/R&B', 1_100, 4_800_000, 0.25],
    ['MC Alder', 'Hip-Hop', 1_200, 5_000_000, 0.2],
  ],
  Iconic: [
    ['Elliot Marchetti', 'Pop', 2_000, 8_000_000, 0.18],
    ['Scarlet Ardane', 'Pop', 2_500, 12_000_000, 0.1],
    ['Camila Ferrow', 'R&B/Pop', 2_000, 9_000_000, 0.18],
    ['Nicco Ravello', 'Pop/Funk', 2_000, 8_500_000, 0.18],
  ],
};

/** Sorted from the cheapest to the most expensive. */
export const COLLAB_ROSTER: readonly CollabRosterEntry[] = Object.entries(ROWS).flatMap(([tier, rows]) =>
  rows.map(([name, genre, buzz, price, willingness]) => ({
    name,
    tier: tier as RosterTier,
    buzz,
    price,
    genre,
    willingness,
  })),
);
