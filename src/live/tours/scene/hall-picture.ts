import type { TourStop } from '../../../core/record/tour-stop';
import type { VenueType } from '../venues/venue';
import { venueWithId } from '../venues/venue-catalogue';

/** The room as the artist sees it before anybody has come. */
export const EMPTY_HOUSE = 'assets/venu-bg.png';

const HALLS: Readonly<Record<VenueType, string>> = {
  club: 'assets/concertstype/club.png',
  theater: 'assets/concertstype/theater.png',
  arena: 'assets/concertstype/arena.png',
  stadium: 'assets/concertstype/stadium.png',
  festival: 'assets/concertstype/stadium.png',
};

/** How a venue of this size usually looks. */
const typeFor = (seats: number): VenueType =>
  seats < 2_000 ? 'club' : seats < 12_000 ? 'theater' : seats < 30_000 ? 'arena' : 'stadium';

/** The venue of a date on the night. Dates of older careers only know its seats. */
export const hallPicture = ({ venueId, maxCapacity, venueCapacity = maxCapacity }: TourStop): string =>
  HALLS[venueWithId(venueId)?.type ?? typeFor(venueCapacity)];
