/*
 * Holds the hand-written tables from which venue-catalogue.ts builds the list of halls that a tour
 * can book. FAMOUS_VENUES brings its own ids and rents, while REAL_VENUES gives only names, cities
 * and sizes, from which the catalogue derives both. VERIFIED_VENUES is read last and corrects
 * halls that are already there or adds new ones. A hall may stand in several tables: it counts as
 * the same one if the city is identical and the name differs at most in case, and the first table
 * to bring it decides its id. Midtown Garden, for example, keeps the id msg although REAL_VENUES
 * lists it again.
 */
import type { VenueType } from './venue';

/**
 * The fields stand in the order of the parameters of add in buildCatalogue, because each row is
 * spread into that call. Seats and cost are both numbers, so swapping them would still compile:
 * Midtown Garden would then have 80,000 seats for a rent of 20,000. The cost is the rent for one
 * show and is taken as written. It is often four times the seats, but not always: Delancey
 * Ballroom has 575 seats and costs 2,000, not 2,300. If VERIFIED_VENUES has the same hall, the
 * cost given here is replaced.
 */
type Famous = readonly [id: string, name: string, city: string, seats: number, cost: number, type: VenueType];

/**
 * Famous venues. Stored tours contain the ids, so these never change. Names and cities are those in `REAL_VENUES`.
 * Stadiums and landmarks keep the names of their places. Those of companies are invented.
 */
export const FAMOUS_VENUES: readonly Famous[] = [
  ['msg', 'Midtown Garden', 'New York', 20_000, 80_000, 'arena'],
  ['crypto_arena', 'Figueroa Arena', 'Los Angeles', 19_000, 76_000, 'arena'],
  ['united_ctr', 'Westside Center', 'Chicago', 23_500, 94_000, 'arena'],
  ['td_garden', 'Causeway Garden', 'Boston', 19_600, 78_000, 'arena'],
  ['barclays', 'Flatbush Center', 'Brooklyn', 19_000, 76_000, 'arena'],
  ['rose_bowl', 'Rose Bowl', 'Pasadena', 90_000, 350_000, 'stadium'],
  ['metlife', 'Meadowlands Stadium', 'New Jersey', 82_500, 330_000, 'stadium'],
  ['att_stadium', 'Lone Star Stadium', 'Dallas', 80_000, 320_000, 'stadium'],
  ['red_rocks', 'Red Rocks Amphitheatre', 'Colorado', 9_500, 38_000, 'theater'],
  ['the_gorge', 'The Gorge Amphitheatre', 'Washington', 27_500, 100_000, 'theater'],
  ['house_blues', 'The Blue Kitchen', 'Chicago', 1_500, 3_000, 'club'],
  ['bowery', 'Delancey Ballroom', 'New York', 575, 2_000, 'club'],
  ['coachella', 'Moachella Main Stage', 'Indio CA', 125_000, 450_000, 'festival'],
  ['lolla_na', 'Pallazoza Grant Park', 'Chicago', 100_000, 380_000, 'festival'],
  ['hulu_theater', 'The Theater at Midtown Garden', 'New York', 5_600, 22_000, 'theater'],

  ['o2_london', 'Greenwich Dome', 'London', 20_000, 80_000, 'arena'],
  ['wembley', 'Wembley Stadium', 'London', 90_000, 360_000, 'stadium'],
  ['accor_paris', 'Bercy Arena', 'Paris', 20_300, 81_000, 'arena'],
  ['stade_france', 'Stade de France', 'Paris', 80_000, 320_000, 'stadium'],
  ['olympia', 'La Salle des Capucines', 'Paris', 2_000, 8_000, 'theater'],
  ['camp_nou', 'Camp Nou', 'Barcelona', 99_000, 390_000, 'stadium'],
  ['palau_sj', 'Palau Sant Jordi', 'Barcelona', 17_900, 72_000, 'arena'],
  ['mb_arena', 'Spree Arena', 'Berlin', 17_000, 70_000, 'arena'],
  ['volksparkst', 'Volksparkstadion', 'Hamburg', 57_000, 220_000, 'stadium'],
  ['etihad', 'Eastlands Stadium', 'Manchester', 60_000, 240_000, 'stadium'],
  ['ovo_hydro', 'Clyde Arena', 'Glasgow', 14_300, 57_000, 'arena'],
  ['glastonbury', 'Glastonberry Pyramid Stage', 'Somerset', 200_000, 500_000, 'festival'],
  ['paradiso', 'De Oude Kapel', 'Amsterdam', 1_500, 3_000, 'club'],
  ['ziggo_dome', 'Amstel Dome', 'Amsterdam', 17_000, 68_000, 'arena'],
  ['san_siro', 'San Siro', 'Milan', 80_000, 320_000, 'stadium'],

  ['tokyo_dome', 'Tokyo Dome', 'Tokyo', 55_000, 220_000, 'stadium'],
  ['saitama', 'Saitama Super Arena', 'Saitama', 37_000, 148_000, 'arena'],
  ['budokan', 'Nippon Budokan', 'Tokyo', 14_500, 58_000, 'arena'],
  ['natl_indoor', 'Singapore Indoor Stadium', 'Singapore', 12_000, 48_000, 'arena'],
  ['bird_nest', 'Beijing National Stadium', 'Beijing', 80_000, 320_000, 'stadium'],
  ['natl_sg', 'National Stadium', 'Singapore', 55_000, 220_000, 'stadium'],
  ['wankhede', 'Wankhede Stadium', 'Mumbai', 33_000, 125_000, 'stadium'],
  ['axiata', 'Bukit Jalil Arena', 'Kuala Lumpur', 16_000, 62_000, 'arena'],
  ['impact', 'Muang Thong Arena', 'Bangkok', 12_000, 48_000, 'arena'],
  ['asiaworld', 'Lantau Arena', 'Hong Kong', 14_000, 56_000, 'arena'],

  ['morumbi', 'Estádio do Morumbi', 'São Paulo', 72_000, 270_000, 'stadium'],
  ['lolla_br', 'Pallazoza Interlagos', 'São Paulo', 100_000, 350_000, 'festival'],
  ['luna_park', 'Palacio Corrientes', 'Buenos Aires', 8_400, 32_000, 'theater'],
  ['river_plate', 'Estadio Monumental', 'Buenos Aires', 84_000, 310_000, 'stadium'],
  ['foro_sol', 'Foro Magdalena', 'Mexico City', 65_000, 240_000, 'stadium'],
  ['auditorio', 'Auditorio Nacional', 'Mexico City', 10_000, 40_000, 'theater'],
  ['estadio_nac', 'Estadio Nacional', 'Santiago', 48_000, 180_000, 'stadium'],

  ['fnb_stadium', 'Soccer City', 'Johannesburg', 94_000, 330_000, 'stadium'],
  ['dhl_newlands', 'Newlands Stadium', 'Cape Town', 51_900, 190_000, 'stadium'],
  ['accra_sports', 'Accra Sports Stadium', 'Accra', 40_000, 120_000, 'stadium'],
  ['unity_hall', 'Unity Hall', 'Lagos', 4_000, 14_000, 'theater'],
  ['eko_hotel', 'Eko Convention Centre', 'Lagos', 6_000, 24_000, 'theater'],
  ['afro_nation', 'Afro Nations Beach Stage', 'Accra', 40_000, 72_000, 'festival'],

  ['marvel_stad', 'Docklands Stadium', 'Melbourne', 56_000, 220_000, 'stadium'],
  ['qudos', 'Homebush Arena', 'Sydney', 21_000, 84_000, 'arena'],
  ['rac_arena', 'Swan River Arena', 'Perth', 15_500, 62_000, 'arena'],
  ['opera_house', 'Sydney Opera House Concert Hall', 'Sydney', 2_700, 13_500, 'theater'],
  ['hordern', 'Hordern Pavilion', 'Sydney', 5_500, 22_000, 'theater'],
  ['splendour', 'Longboard Amphitheatre', 'Byron Bay', 50_000, 150_000, 'festival'],
];

/**
 * An entry either corrects a hall or adds one. If the catalogue already has the same name in the
 * same city, that venue takes over the type, seats, rent, basis and source but keeps its earlier
 * id. Spree Arena in Berlin thus stays mb_arena, while its rent goes from 70,000 to 4 × 17,000 =
 * 68,000. Without a match the entry becomes a venue of its own. Stade de France is such a case: it
 * stands under Saint-Denis here and under Paris in the other tables, so both can be booked.
 */
interface Sourced {
  /**
   * Used only when the entry adds a venue. The id verified-wembley, for instance, never reaches
   * the catalogue, since Wembley Stadium in London is already there as wembley. An id that does
   * reach it is stored with bookings and has to stay the same.
   */
  id: string;
  /**
   * Together with the city this finds the existing venue, ignoring case. A hall that is renamed
   * must therefore be renamed in every table that lists it, or it appears twice under two ids.
   */
  name: string;
  /**
   * Compared exactly, including case and accents. It must also be one of TOUR_CITIES, because the
   * country and region of a venue are looked up by its city and a hall without a country is not
   * added.
   */
  city: string;
  /**
   * Replaces the type of a matching venue. The rent does not depend on it here, unlike in
   * REAL_VENUES, where clubs are charged at a lower rate per seat.
   */
  type: VenueType;
  /**
   * Sets both the capacity and the rent, which is four dollars a seat. Foro Magdalena with 65,000
   * seats therefore costs 260,000 a show, not the 240,000 of its row in FAMOUS_VENUES. It has to
   * be above zero, as the catalogue's test demands of every capacity and rent.
   */
  seats: number;
  /** What the number of seats includes, as text for the player. */
  basis: string;
  /** A page on which the operator states it. */
  source?: string;
}

/** Venues whose number of seats is known from their operator. */
export const VERIFIED_VENUES: readonly Sourced[] = [
  {
    id: 'verified-uber-arena',
    name: 'Spree Arena',
    city: 'Berlin',
    type: 'arena',
    seats: 17_000,
    basis: 'Maximum seating and standing',
  },
  {
    id: 'verified-coop-live',
    name: 'Eastlands Live',
    city: 'Manchester',
    type: 'arena',
    seats: 23_500,
    basis: 'Maximum standing configuration',
  },
  {
    id: 'verified-estadio-gnp',
    name: 'Foro Magdalena',
    city: 'Mexico City',
    type: 'stadium',
    seats: 65_000,
    basis: 'Operator event maximum',
  },
  {
    id: 'verified-mercedes-benz-arena',
    name: 'Huangpu Arena',
    city: 'Shanghai',
    type: 'arena',
    seats: 18_000,
    basis: 'Operator maximum; event layouts vary',
  },
  {
    id: 'verified-national-stadium',
    name: 'National Stadium',
    city: 'Singapore',
    type: 'stadium',
    seats: 55_000,
    basis: 'Published sports stadium maximum; concert layouts vary',
    source: 'https://www.thekallang.com.sg/',
  },
  {
    id: 'verified-singapore-indoor',
    name: 'Singapore Indoor Stadium',
    city: 'Singapore',
    type: 'arena',
    seats: 12_000,
    basis: 'Published arena maximum; stage layouts vary',
    source: 'https://www.thekallang.com.sg/',
  },
  {
    id: 'verified-3arena',
    name: 'Liffey Arena',
    city: 'Dublin',
    type: 'arena',
    seats: 13_000,
    basis: 'Standing maximum; seated configuration is smaller',
  },
  {
    id: 'verified-wembley',
    name: 'Wembley Stadium',
    city: 'London',
    type: 'stadium',
    seats: 90_000,
    basis: 'Stadium seating maximum; concert layouts vary',
    source: 'https://www.wembleystadium.com/',
  },
  {
    id: 'verified-the-o2',
    name: 'Peninsula Arena',
    city: 'London',
    type: 'arena',
    seats: 20_000,
    basis: 'Operator event maximum',
  },
  {
    id: 'verified-indigo',
    name: 'The Little Dome',
    city: 'London',
    type: 'theater',
    seats: 2_700,
    basis: 'Standing event layout (seated: 1,800)',
  },
  {
    id: 'verified-stade-de-france',
    name: 'Stade de France',
    city: 'Saint-Denis',
    type: 'stadium',
    seats: 80_000,
    basis: 'Stadium seating maximum; concert layouts vary',
    source: 'https://www.stadefrance.com/',
  },
  {
    id: 'verified-tokyo-dome',
    name: 'Tokyo Dome',
    city: 'Tokyo',
    type: 'stadium',
    seats: 55_000,
    basis: 'Operator maximum (baseball approximately 43,500)',
    source: 'https://www.tokyo-dome.co.jp/',
  },
  {
    id: 'verified-allianz-parque',
    name: 'Parque Pompeia',
    city: 'São Paulo',
    type: 'stadium',
    seats: 44_969,
    basis: 'Published stadium seating; not a fixed concert capacity',
  },
];

/** `firstName` is the name that its id was made of, if that was another one. */
type Hall = readonly [name: string, city: string, seats: number, firstName?: string];

/** More famous halls, by the size of the tours that play there. */
export const REAL_VENUES: Readonly<Record<string, readonly Hall[]>> = {
  small: [
    ['The Blue Kitchen', 'Chicago', 1500],
    ['Geary Ballroom', 'San Francisco', 1200, 'the fillmore'],
    ['The Curfew', 'Washington D.C.', 1200, '9-30-club'],
    ['Pier Fifty-Six', 'New York', 3000, 'terminal 5'],
    ['The Canyon Room', 'Los Angeles', 500, 'the troubadour'],
  ],
  theater: [
    ['Sixth Avenue Music Hall', 'New York', 6000, 'radio city music hall'],
    ['Red Rocks Amphitheatre', 'Denver', 9500],
    ['The Greek Theatre', 'Los Angeles', 5900],
    ['Foothills Auditorium', 'Colorado', 2300, 'ryman auditorium'],
    ['Brixton Academy', 'London', 5000, 'O2 academy'],
  ],
  arena: [
    ['Midtown Garden', 'New York', 20_000],
    ['Greenwich Dome', 'London', 20_000],
    ['Figueroa Arena', 'Los Angeles', 19_000],
    ['Lakeshore Arena', 'Toronto', 19_800, 'scotiabank arena'],
    ['Bercy Arena', 'Paris', 20_300],
  ],
  stadium: [
    ['Wembley Stadium', 'London', 90_000],
    ['Inglewood Stadium', 'Los Angeles', 70_000, 'sofi stadium'],
    ['Meadowlands Stadium', 'New Jersey', 82_500],
    ['Tokyo Dome', 'Tokyo', 55_000],
    ['Parque Pompeia', 'São Paulo', 45_000, 'allianz parque'],
    ['Stade de France', 'Paris', 80_000],
  ],
};
