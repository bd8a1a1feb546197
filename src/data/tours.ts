/** Options for the equipment of a tour. Costs are in dollars. */

export const TOUR_TRANSPORT = [
  /** `fatigue` lowers the morale of the crew at every show. */
  { id: 'van', name: 'Rusty Van', cost: 0, fatigue: 20, description: 'Uncomfortable but free.' },
  { id: 'bus', name: 'Tour Bus', cost: 5_000, fatigue: 10, description: 'Standard rockstar travel.' },
  {
    id: 'luxury',
    name: 'Luxury Coach',
    cost: 20_000,
    fatigue: 5,
    description: 'Beds, a game console, and a chef.',
  },
  { id: 'jet', name: 'Private Jet', cost: 100_000, fatigue: 0, description: 'Zero fatigue. Maximum flex.' },
] as const;

/**
 * The bonus is a factor, so 1 changes nothing: 100 buzz stays 100 with basic lights and becomes
 * 150 with LED walls.
 */
export const TOUR_PRODUCTION = [
  /** `buzzBonus` increases ticket sales and multiplies the buzz from each show. */
  { id: 'basic', name: 'Basic Lights', cost: 1_000, buzzBonus: 1 },
  { id: 'pyro', name: 'Pyrotechnics', cost: 15_000, buzzBonus: 1.2 },
  { id: 'screens', name: 'LED Walls & Lasers', cost: 50_000, buzzBonus: 1.5 },
  { id: 'hologram', name: 'Holograms & Drones', cost: 150_000, buzzBonus: 2 },
] as const;

/**
 * `effect` is a text without a number for its strength, so new words here don't make a role
 * stronger or weaker.
 */
export const TOUR_STAFF_ROLES = [
  { id: 'manager', name: 'Tour Manager', cost: 2_000, effect: 'Reduces random bad events.' },
  { id: 'security', name: 'Head of Security', cost: 3_000, effect: 'Prevents fan attacks/stage rush.' },
  { id: 'tech', name: 'Audio Engineer', cost: 4_000, effect: 'Guarantees perfect sound (Quality bonus).' },
  { id: 'stylist', name: 'Wardrobe Stylist', cost: 5_000, effect: 'Increases Buzz gain per show.' },
] as const;

/**
 * Taken from the rows above, so a new role joins the type by itself. Without `as const` on the
 * list, this would be any string.
 */
export type TourStaffRole = (typeof TOUR_STAFF_ROLES)[number]['id'];

export interface Venue {
  /**
   * If this changes, keep the old name as `firstName`, or the id made of it changes too.
   */
  name: string;
  /**
   * Not always a city: "Colorado" and "New Jersey" are in use as well.
   */
  city: string;
  /** Seats. */
  cap: number;
  /** The name that its id was made of, if that was another one. */
  firstName?: string;
}

/**
 * The scale can't be worked out from the seats, because the groups overlap: a small venue here has
 * 3,000, a theater 2,300.
 */
export type VenueScale = 'small' | 'theater' | 'arena' | 'stadium';

/**
 * Without a fourth argument `firstName` is undefined, which means that the id comes from the
 * present name.
 */
const venue = (name: string, city: string, cap: number, firstName?: string): Venue => ({
  name,
  city,
  cap,
  firstName,
});

/**
 * The type demands a list for every scale, so a new scale doesn't compile until it has one here.
 * First names are spelled in different ways, such as "9-30-club" and "terminal 5". Leave them
 * exactly so, because ids were made of them.
 */
export const REAL_VENUES: Readonly<Record<VenueScale, readonly Venue[]>> = {
  small: [
    venue('The Blue Kitchen', 'Chicago', 1500),
    venue('Geary Ballroom', 'San Francisco', 1200, 'the fillmore'),
    venue('The Curfew', 'Washington D.C.', 1200, '9-30-club'),
    venue('Pier Fifty-Six', 'New York', 3000, 'terminal 5'),
    venue('The Canyon Room', 'Los Angeles', 500, 'the troubadour'),
  ],
  theater: [
    venue('Sixth Avenue Music Hall', 'New York', 6000, 'radio city music hall'),
    venue('Red Rocks Amphitheatre', 'Denver', 9500),
    venue('The Greek Theatre', 'Los Angeles', 5900),
    venue('Foothills Auditorium', 'Colorado', 2300, 'ryman auditorium'),
    venue('Brixton Academy', 'London', 5000, 'O2 academy'),
  ],
  arena: [
    venue('Midtown Garden', 'New York', 20_000),
    venue('Greenwich Dome', 'London', 20_000),
    venue('Figueroa Arena', 'Los Angeles', 19_000),
    venue('Lakeshore Arena', 'Toronto', 19_800, 'scotiabank arena'),
    venue('Bercy Arena', 'Paris', 20_300),
  ],
  stadium: [
    venue('Wembley Stadium', 'London', 90_000),
    venue('Inglewood Stadium', 'Los Angeles', 70_000, 'sofi stadium'),
    venue('Meadowlands Stadium', 'New Jersey', 82_500),
    venue('Tokyo Dome', 'Tokyo', 55_000),
    venue('Parque Pompeia', 'São Paulo', 45_000, 'allianz parque'),
    venue('Stade de France', 'Paris', 80_000),
  ],
};
