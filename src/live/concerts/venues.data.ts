/** A venue that the player can rent for a concert. */
export interface ConcertVenue {
  id: string;
  name: string;
  cap: number;
  /** The rent for one evening. */
  cost: number;
  reqBuzz: number;
  /** The price of a ticket. */
  payout: number;
  /** How much a concert here adds to the buzz. */
  difficulty: number;
  img: string;
  colour: string;
}

export const CONCERT_VENUES: readonly ConcertVenue[] = [
  {
    id: 'dive',
    name: 'Local Dive Bar',
    cap: 100,
    cost: 50,
    reqBuzz: 0,
    payout: 10,
    difficulty: 1,
    img: 'assets/concertstype/dive.png',
    colour: '#60a5fa',
  },
  {
    id: 'club',
    name: 'Neon Nightclub',
    cap: 500,
    cost: 500,
    reqBuzz: 200,
    payout: 15,
    difficulty: 1.2,
    img: 'assets/concertstype/club.png',
    colour: '#a78bfa',
  },
  {
    id: 'theater',
    name: 'Grand Theater',
    cap: 2_000,
    cost: 5_000,
    reqBuzz: 1_000,
    payout: 25,
    difficulty: 1.5,
    img: 'assets/concertstype/theater.png',
    colour: '#f472b6',
  },
  {
    id: 'arena',
    name: 'City Arena',
    cap: 15_000,
    cost: 50_000,
    reqBuzz: 10_000,
    payout: 40,
    difficulty: 2,
    img: 'assets/concertstype/arena.png',
    colour: '#fb923c',
  },
  {
    id: 'stadium',
    name: 'Mega Stadium',
    cap: 60_000,
    cost: 200_000,
    reqBuzz: 50_000,
    payout: 60,
    difficulty: 3,
    img: 'assets/concertstype/stadium.png',
    colour: '#facc15',
  },
];
