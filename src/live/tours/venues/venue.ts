export type VenueType = 'club' | 'theater' | 'arena' | 'stadium' | 'festival';

export const VENUE_TYPES: readonly (readonly [id: VenueType, name: string])[] = [
  ['club', 'Clubs'],
  ['theater', 'Theaters'],
  ['arena', 'Arenas'],
  ['stadium', 'Stadiums'],
  ['festival', 'Festival sites'],
];

export type RegionId = 'NA' | 'EU' | 'AS' | 'SA' | 'AF' | 'OC';

/** A venue that a tour can book. */
export interface TourVenue {
  id: string;
  name: string;
  city: string;
  countryId: string;
  regionId: RegionId;
  type: VenueType;
  /** Seats. */
  cap: number;
  /** The rent for one show in dollars. */
  extraCost: number;
  /** What the number of seats includes, and a page on which the operator states it. */
  capacityBasis?: string;
  source?: string;
}

interface TourRegion {
  id: RegionId;
  name: string;
  costMod: number;
  flagCode: string;
}

export const TOUR_REGIONS: readonly TourRegion[] = [
  { id: 'NA', name: 'North America', costMod: 1, flagCode: 'US' },
  { id: 'EU', name: 'Europe', costMod: 1.2, flagCode: 'GB' },
  { id: 'AS', name: 'Asia', costMod: 1.5, flagCode: 'JP' },
  { id: 'SA', name: 'South America', costMod: 0.8, flagCode: 'BR' },
  { id: 'AF', name: 'Africa', costMod: 0.9, flagCode: 'NG' },
  { id: 'OC', name: 'Oceania', costMod: 1.3, flagCode: 'AU' },
];
