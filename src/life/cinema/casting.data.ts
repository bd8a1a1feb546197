import type { CIN_GENRES } from './roles.data';

interface CastingWorld {
  section: string;
  entries: readonly CastingEntry[];
}

export interface CastingEntry {
  title: string;
  genre: (typeof CIN_GENRES)[number];
  type: 'Film' | 'Series';
  season?: number;
  /** The number of the stock picture on the poster. */
  picture: number;
}

const film = (title: string, genre: CastingEntry['genre'], picture: number): CastingEntry => ({
  title,
  genre,
  type: 'Film',
  picture,
});

const series = (
  title: string,
  genre: CastingEntry['genre'],
  season: number,
  picture: number,
): CastingEntry => ({
  title: `${title} · Season ${season}`,
  genre,
  type: 'Series',
  season,
  picture,
});

/** Where the roles come from. The week's offers pick by place. */
export const CIN_CASTING_WORLDS: readonly CastingWorld[] = [
  {
    section: 'Superhero Universes',
    entries: [
      film('Captain Undertow', 'Action', 82),
      film('Nightglass', 'Thriller', 8),
      film('The Copper Comet', 'Action', 183),
      film('Magnetar', 'Science Fiction', 94),
      film('Sister Thunder', 'Action', 28),
      film('The Nine Moons', 'Action', 179),
    ],
  },
  {
    section: 'Blockbuster Franchises',
    entries: [
      film('Freeway Kings: Last Lap', 'Action', 11),
      film('Farthest Harbor: The Return', 'Science Fiction', 31),
      film("Don't Open: The Cellar", 'Thriller', 55),
      film('Long Orbit: Landfall', 'Science Fiction', 103),
      film('Factory Road: The Daughters', 'Drama', 29),
      film('The Ace Job: Lisbon', 'Action', 111),
    ],
  },
  {
    section: 'Prestige Pictures',
    entries: [
      film('The Red Chair', 'Drama', 16),
      film('A Man Rowing Home', 'Drama', 19),
      film('What the Harbor Kept', 'Drama', 91),
      film('Cherry Street', 'Musical', 36),
      film("Someone Else's Cat", 'Comedy', 98),
      film('A Small Repair', 'Romance', 69),
    ],
  },
  {
    section: 'New & Returning Seasons',
    entries: [
      series('Quiet Signal', 'Science Fiction', 5, 30),
      series('Harlan & Daughters', 'Drama', 3, 12),
      series('Last Table', 'Drama', 3, 17),
      series('Apartment Nine', 'Comedy', 2, 25),
      series('Pardon Creek', 'Drama', 5, 14),
      series('The Lines Between Us', 'Romance', 5, 59),
    ],
  },
];

/** Sequels to the player's own films. */
export const SEQUELS = 'Franchise Sequels';

export const CIN_STUDIOS = [
  'Northlight Pictures',
  'Atlas Motion',
  'Redwood Studios',
  'Silver Frame',
  'Crescent Films',
  'Monument Entertainment',
] as const;

export const CIN_DIRECTORS = [
  'Odile Brandauer',
  'Teodor Wray',
  'Imani Sorrell',
  'Caspar Holloway',
  'Yuna Achterberg',
  'Rafael Ostrander',
] as const;

/** The numbers of their portraits, in the same order. */
export const DIRECTOR_FACES = [26, 54, 12, 51, 16, 59] as const;

/** Characters, by the place of the offer. */
export const VOICES = ['Marmalade', 'Bramble', 'Pip', 'Orbit'] as const;
export const CHARACTERS = ['Robin Vale', 'Sasha Marlowe', 'Jamie Calder', 'Alex Trent'] as const;
