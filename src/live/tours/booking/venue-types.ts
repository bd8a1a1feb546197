/*
 * Pairs venue type ids with the names shown on the chips, in their order.
 */
import type { VenueType } from '../venues/venue';

export const VENUE_TYPES: readonly (readonly [id: VenueType, name: string])[] = [
  ['club', 'Clubs'],
  ['theater', 'Theaters'],
  ['arena', 'Arenas'],
  ['stadium', 'Stadiums'],
  ['festival', 'Festival sites'],
];
