/*
 * Supplies the fixed names of the film business: casting worlds with their titles, then studios,
 * directors and characters. Two small builders make the entries, so that films and series take the
 * same shape and only series carry a season. The audition page takes its headings from the
 * sections here, in this order, and matches offers to them by exact text. Sequels have a section
 * name of their own because their titles come from the player's films and not from a list.
 */
import type { CIN_GENRES } from './roles.data';

interface CastingWorld {
  section: string;
  entries: readonly CastingEntry[];
}

/**
 * The genre must be one of CIN_GENRES, so a misspelt one fails to compile. The season is set for
 * series alone.
 */
interface CastingEntry {
  title: string;
  genre: (typeof CIN_GENRES)[number];
  type: 'Film' | 'Series';
  season?: number;
}

const film = (title: string, genre: CastingEntry['genre']): CastingEntry => ({
  title,
  genre,
  type: 'Film',
});

/**
 * The season goes into the title as well as into its own field: 'Quiet Signal' with 5 becomes
 * 'Quiet Signal · Season 5' and season 5.
 */
const series = (title: string, genre: CastingEntry['genre'], season: number): CastingEntry => ({
  title: `${title} · Season ${season}`,
  genre,
  type: 'Series',
  season,
});

/** Where the roles come from. The week's offers pick by place. */
export const CIN_CASTING_WORLDS: readonly CastingWorld[] = [
  {
    section: 'Superhero Universes',
    entries: [
      film('Captain Undertow', 'Action'),
      film('Nightglass', 'Thriller'),
      film('The Copper Comet', 'Action'),
      film('Magnetar', 'Science Fiction'),
      film('Sister Thunder', 'Action'),
      film('The Nine Moons', 'Action'),
    ],
  },
  {
    section: 'Blockbuster Franchises',
    entries: [
      film('Freeway Kings: Last Lap', 'Action'),
      film('Farthest Harbor: The Return', 'Science Fiction'),
      film("Don't Open: The Cellar", 'Thriller'),
      film('Long Orbit: Landfall', 'Science Fiction'),
      film('Factory Road: The Daughters', 'Drama'),
      film('The Ace Job: Lisbon', 'Action'),
    ],
  },
  {
    section: 'Prestige Pictures',
    entries: [
      film('The Red Chair', 'Drama'),
      film('A Man Rowing Home', 'Drama'),
      film('What the Harbor Kept', 'Drama'),
      film('Cherry Street', 'Musical'),
      film("Someone Else's Cat", 'Comedy'),
      film('A Small Repair', 'Romance'),
    ],
  },
  {
    section: 'New & Returning Seasons',
    entries: [
      series('Quiet Signal', 'Science Fiction', 5),
      series('Harlan & Daughters', 'Drama', 3),
      series('Last Table', 'Drama', 3),
      series('Apartment Nine', 'Comedy', 2),
      series('Pardon Creek', 'Drama', 5),
      series('The Lines Between Us', 'Romance', 5),
    ],
  },
];

/** Sequels to the player's own films. */
export const SEQUELS = 'Franchise Sequels';

/**
 * Standing with a studio is looked up by its name, so a changed name no longer finds what a saved
 * career holds under the old one.
 */
export const CIN_STUDIOS = [
  'Northlight Pictures',
  'Atlas Motion',
  'Redwood Studios',
  'Silver Frame',
  'Crescent Films',
  'Monument Entertainment',
] as const;

/**
 * As with studios, the name itself is the key under which a relationship is kept.
 */
export const CIN_DIRECTORS = [
  'Odile Brandauer',
  'Teodor Wray',
  'Imani Sorrell',
  'Caspar Holloway',
  'Yuna Achterberg',
  'Rafael Ostrander',
] as const;

/** Characters, by the place of the offer. */
export const VOICES = ['Marmalade', 'Bramble', 'Pip', 'Orbit'] as const;
export const CHARACTERS = ['Robin Vale', 'Sasha Marlowe', 'Jamie Calder', 'Alex Trent'] as const;
