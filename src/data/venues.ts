/**
 * Holds the venues of each scale as fixed rows, grouped under the keys of `VenueScale`. The key
 * decides the scale, not `cap`, because the ranges overlap: a small venue has 3,000 seats and a
 * theater only 2,300.
 */
export interface Venue {
  name: string;
  city: string;
  /** Seats. */
  cap: number;
}

export type VenueScale = 'small' | 'theater' | 'arena' | 'stadium';

const venue = (name: string, city: string, cap: number): Venue => ({ name, city, cap });

/**
 * A scale added to `VenueScale` doesn't compile until it has a list here. The types keep the lists
 * from being changed, but the fields of a `Venue` stay writable, and all readers share the same
 * objects.
 */
export const REAL_VENUES: Readonly<Record<VenueScale, readonly Venue[]>> = {
  small: [
    venue('House of Blues', 'Chicago', 1500),
    venue('The Fillmore', 'San Francisco', 1200),
    venue('9:30 Club', 'Washington D.C.', 1200),
    venue('Terminal 5', 'New York', 3000),
    venue('The Troubadour', 'Los Angeles', 500),
  ],
  theater: [
    venue('Radio City Music Hall', 'New York', 6000),
    venue('Red Rocks Amphitheatre', 'Denver', 9500),
    venue('The Greek Theatre', 'Los Angeles', 5900),
    venue('Ryman Auditorium', 'Colorado', 2300),
    venue('O2 Academy', 'London', 5000),
  ],
  arena: [
    venue('Madison Square Garden', 'New York', 20_000),
    venue('O2 Arena', 'London', 20_000),
    venue('Crypto.com Arena', 'Los Angeles', 19_000),
    venue('Scotiabank Arena', 'Toronto', 19_800),
    venue('Accor Arena', 'Paris', 20_300),
  ],
  stadium: [
    venue('Wembley Stadium', 'London', 90_000),
    venue('SoFi Stadium', 'Los Angeles', 70_000),
    venue('MetLife Stadium', 'New Jersey', 82_500),
    venue('Tokyo Dome', 'Tokyo', 55_000),
    venue('Allianz Parque', 'São Paulo', 45_000),
    venue('Stade de France', 'Paris', 80_000),
  ],
};
