/** A festival that takes place every year. All festivals are invented. */
export interface Festival {
  /** Stored in careers, and used in the names of pictures, so it never changes. */
  id: string;
  /**
   * The full name, used where there is room for it, such as the question before declining. It can
   * equal the short name, as for Moachella. It is text for the player and not a key: lookups go by
   * id, so the wording can change without touching stored careers.
   */
  name: string;
  /** A short name for headlines, notices and labels. */
  short: string;
  /**
   * The town alone, without a country, which only the flag shows. It follows the venue in running
   * text, as in "Beacon Square, New York".
   */
  city: string;
  /**
   * A flag emoji. It consists of two regional indicator characters and has a string length of 4,
   * so cutting it by index breaks it.
   */
  flag: string;
  /**
   * Written without an article, because it is placed straight before the city. The letters in
   * calls.data.ts have a {venue} in the middle and at the start of sentences and add no "the"
   * either, so a new venue has to read well in both places.
   */
  venue: string;
  /** Visitors a day. */
  cap: number;
  /**
   * The year in which the festival began. It isn't necessarily in the past, because a career can
   * be set earlier: for one that starts in 1977, South by Southeast, since 1998, has its "1st
   * edition" in that year and its "2nd edition" 48 weeks later. Code that subtracts this from the
   * current year has to expect a negative number.
   */
  since: number;
  /** Artists of this genre have a better chance. */
  genre: string;
  /**
   * A CSS colour written as # and six hex digits. No two festivals share one, which is worth
   * keeping when a festival is added.
   */
  accent: string;
  /** The position on the festival calendar, from 1 to 52. */
  eventWeek: number;
  /** From 62 to 98. The higher, the harder to get in, and the more it is worth. */
  prestige: number;
  /**
   * A motto of a few words. It is fixed text without placeholders, unlike the letters in
   * calls.data.ts, so nothing in it follows the year or the career.
   */
  tagline: string;
  /**
   * Two sentences about the festival, also without placeholders. Some repeat facts from other
   * fields in words: Paris Fashion Night speaks of "four thousand people", which is its cap of
   * 4_000, and Pallazoza names the eight stages of its tagline. Changing such a field means
   * changing the text too.
   */
  blurb: string;
}

/** In the order in which they are handled each week. */
export const FESTIVAL_DB: readonly Festival[] = [
  {
    id: 'sxse',
    name: 'South by Southeast',
    short: 'SXSE',
    city: 'Austin',
    flag: '🇺🇸',
    venue: 'Red River District',
    cap: 35_000,
    since: 1998,
    genre: 'Discovery',
    accent: '#38bdf8',
    eventWeek: 11,
    prestige: 62,
    tagline: 'Where nobody is famous yet',
    blurb:
      'A whole city of small rooms for one week. Careers begin here in front of sixty people, or quietly end in front of six.',
  },
  {
    id: 'moachella',
    name: 'Moachella',
    short: 'Moachella',
    city: 'Indio',
    flag: '🇺🇸',
    venue: 'Coldwater Polo Grounds',
    cap: 125_000,
    since: 2002,
    genre: 'Multi-Genre',
    accent: '#f472b6',
    eventWeek: 15,
    prestige: 95,
    tagline: 'Two weekends. One desert.',
    blurb:
      'Two weekends of spectacle in the desert heat. Every phone on the field is filming, so whatever happens up there happens for good.',
  },
  {
    id: 'thunder',
    name: 'Rolling Thunder',
    short: 'Thunder',
    city: 'Miami',
    flag: '🇺🇸',
    venue: 'Bayfront Speedway',
    cap: 70_000,
    since: 2013,
    genre: 'Hip-Hop',
    accent: '#fb923c',
    eventWeek: 20,
    prestige: 80,
    tagline: 'Loud, hot, and unsupervised',
    blurb:
      'Three days of rap on hot asphalt. The crowd knows every word, forgives nothing, and lets you hear it by the second song.',
  },
  {
    id: 'prima',
    name: 'Primavision',
    short: 'Primavision',
    city: 'Barcelona',
    flag: '🇪🇸',
    venue: 'Parc del Mar',
    cap: 55_000,
    since: 2004,
    genre: 'Indie / Alt',
    accent: '#a78bfa',
    eventWeek: 23,
    prestige: 72,
    tagline: 'For the people who read the liner notes',
    blurb:
      'A bill by the sea, booked on taste and never on sales. Being asked says more about your records than about your numbers.',
  },
  {
    id: 'glasto',
    name: 'Glastonberry',
    short: 'Glastonberry',
    city: 'Somerset',
    flag: '🇬🇧',
    venue: 'Hollow Farm',
    cap: 210_000,
    since: 1971,
    genre: 'Legacy',
    accent: '#fbbf24',
    eventWeek: 26,
    prestige: 98,
    tagline: 'The one you tell your grandchildren about',
    blurb:
      'The hardest booking there is: a farm, a valley, and more people than most cities hold. Careers are counted from before and after it.',
  },
  {
    id: 'essent',
    name: 'Essential Fest',
    short: 'Essential',
    city: 'New Orleans',
    flag: '🇺🇸',
    venue: 'Crescent Dome',
    cap: 60_000,
    since: 1995,
    genre: 'R&B / Soul',
    accent: '#c084fc',
    eventWeek: 27,
    prestige: 76,
    tagline: 'Grown folks music',
    blurb:
      'A weekend that belongs to singers, before people who have heard the best of them. Miss a note and the whole dome will know which.',
  },
  {
    id: 'afronat',
    name: 'Afro Nations',
    short: 'Afro Nations',
    city: 'Accra',
    flag: '🇬🇭',
    venue: 'Labadi Beachfront',
    cap: 45_000,
    since: 2019,
    genre: 'Afrobeats',
    accent: '#4ade80',
    eventWeek: 28,
    prestige: 82,
    tagline: 'Homecoming',
    blurb:
      'The biggest afrobeats bill anywhere, on the beach where much of it began. People fly home for this, and they came to dance.',
  },
  {
    id: 'freq',
    name: 'Frequency Fest',
    short: 'Frequency',
    city: 'London',
    flag: '🇬🇧',
    venue: 'Finsbury Fields',
    cap: 50_000,
    since: 2005,
    genre: 'Rap / Grime',
    accent: '#60a5fa',
    eventWeek: 29,
    prestige: 74,
    tagline: 'Bring guests or bring nothing',
    blurb:
      'A park full of people waiting to see who walks out next. The set list matters here; the surprise guest matters a great deal more.',
  },
  {
    id: 'tmrw',
    name: 'Tomorrowville',
    short: 'Tomorrowville',
    city: 'Boom',
    flag: '🇧🇪',
    venue: 'De Schorre Park',
    cap: 90_000,
    since: 2005,
    genre: 'Electronic',
    accent: '#22d3ee',
    eventWeek: 31,
    prestige: 86,
    tagline: 'Built like a fairytale',
    blurb:
      'Castles, fire and waterfalls, built new each year around the decks. Only the biggest artists look any bigger than the stage.',
  },
  {
    id: 'pallaz',
    name: 'Pallazoza',
    short: 'Pallazoza',
    city: 'Chicago',
    flag: '🇺🇸',
    venue: 'Grant Park',
    cap: 115_000,
    since: 1991,
    genre: 'Multi-Genre',
    accent: '#f87171',
    eventWeek: 33,
    prestige: 88,
    tagline: 'Four days, eight stages, no rules',
    blurb:
      'Eight stages in a city park, and something for everyone on each. The order of names on the poster is argued about until autumn.',
  },
  {
    id: 'fuji',
    name: 'Mount Fuji Sound',
    short: 'Fuji Sound',
    city: 'Niigata',
    flag: '🇯🇵',
    venue: 'Naeba Highland',
    cap: 40_000,
    since: 1997,
    genre: 'Alt / Rock',
    accent: '#34d399',
    eventWeek: 35,
    prestige: 70,
    tagline: 'A festival in a forest',
    blurb:
      'Stages between cedars on a mountainside, on time to the minute. The crowd listens so closely that you can hear the river.',
  },
  {
    id: 'nation',
    name: 'Made in the Nation',
    short: 'The Nation',
    city: 'Philadelphia',
    flag: '🇺🇸',
    venue: 'Liberty Parkway',
    cap: 65_000,
    since: 2012,
    genre: 'Hip-Hop / Pop',
    accent: '#facc15',
    eventWeek: 37,
    prestige: 78,
    tagline: 'The city shuts down for it',
    blurb:
      'Downtown closes its streets and books whoever owned the summer. If your song came out of every car window, you belong here.',
  },
  {
    id: 'pfn',
    name: 'Paris Fashion Night',
    short: 'Fashion Night',
    city: 'Paris',
    flag: '🇫🇷',
    venue: 'Palais Lumière',
    cap: 4_000,
    since: 1988,
    genre: 'Fashion',
    accent: '#e879f9',
    eventWeek: 40,
    prestige: 85,
    tagline: 'Nobody is listening to the music',
    blurb:
      'Four thousand people who came to look and be looked at. The songs are forgotten by midnight; what you wore is printed by morning.',
  },
  {
    id: 'nye',
    name: 'Countdown NYE',
    short: 'Countdown',
    city: 'New York',
    flag: '🇺🇸',
    venue: 'Beacon Square',
    cap: 80_000,
    since: 1980,
    genre: 'Year-End',
    accent: '#f59e0b',
    eventWeek: 52,
    prestige: 90,
    tagline: 'The last stage of the year',
    blurb:
      'The live broadcast that ends the year, kept for the artists who defined it. Half the country watches with a glass in hand.',
  },
];

/**
 * Searches the list for an exact match of the id and gives null, not undefined, if there is none.
 * Ids also come from entries stored in careers, so callers such as fesSubmit and bookedNights
 * check for null and skip the festival. Tests that name an id from the list use "!" instead. The
 * result is the shared catalogue object, not a copy, so changing it would change the festival for
 * all callers.
 */
export const fesById = (id: string): Festival | null => FESTIVAL_DB.find((each) => each.id === id) ?? null;
