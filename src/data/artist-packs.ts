import { STANDARD_UNIVERSE } from './artist-names.data';
import { PACK_ARTISTS } from './artist-packs.data';

/** A group of artists that the player can add to or remove from the industry. */
export interface ArtistPack {
  name: string;
  desc: string;
  /** The CSS class of the icon. */
  icon: string;
  /** The main colour of its card. */
  color: string;
  /** The background of its card. */
  bg: string;
  artists: readonly string[];
  /** What its artists play. Missing where they only share an era. */
  genre?: string;
}

const pack = (
  name: string,
  desc: string,
  icon: string,
  color: string,
  artists: readonly string[],
  genre?: string,
): ArtistPack => ({
  name,
  desc,
  icon,
  color,
  bg: `linear-gradient(135deg, color-mix(in srgb, ${color} 30%, black), black)`,
  artists,
  genre,
});

const {
  squad,
  afrobeat,
  pop,
  country,
  rap_legends,
  new_school_rap,
  rock_gods,
  kpop,
  latin,
  uk_drill,
  edm,
  rnb,
  indie,
  old_school,
  y2k,
} = PACK_ARTISTS;

const BASE_GAME = 'The base game roster: Elliot Marchetti, Scarlet Ardane and everyone else.';

/** All packs by id. Careers store the ids. The player sees them in this order. */
export const ARTIST_PACKS: Readonly<Record<string, ArtistPack>> = {
  default: {
    ...pack('Standard Universe', BASE_GAME, 'fa-globe', '#d1d5db', STANDARD_UNIVERSE),
    bg: '#1f2937',
  },
  squad: pack('The Back Row', 'The legendary squad.', 'fa-user-astronaut', '#a855f7', squad),
  afrobeat: pack('Afrobeat Kings', 'Giants of Africa.', 'fa-drum', '#22c55e', afrobeat, 'Afrobeats'),
  pop: pack('Pop Icons', 'Chart topping divas & stars.', 'fa-star', '#ec4899', pop, 'Pop'),
  country: pack('Country Roads', "Nashville's finest.", 'fa-guitar', '#eab308', country, 'Country'),
  rap_legends: pack('Rap Legends', 'Golden era hip-hop.', 'fa-microphone', '#f97316', rap_legends, 'Hip-Hop'),
  new_school_rap: pack(
    'New School Rap',
    'Trap, Drill & Mumble.',
    'fa-bolt',
    '#06b6d4',
    new_school_rap,
    'Trap',
  ),
  rock_gods: pack('Rock Gods', 'Legends of rock & roll.', 'fa-hand-fist', '#ef4444', rock_gods, 'Rock'),
  kpop: pack('K-Pop Universe', 'Idols and bias wreckers.', 'fa-heart', '#f472b6', kpop, 'K-Pop'),
  latin: pack('Latin Heat', 'Reggaeton & Urbano.', 'fa-pepper-hot', '#fb923c', latin, 'Latin'),
  uk_drill: pack('UK Drill & Grime', "London's finest.", 'fa-city', '#3b82f6', uk_drill, 'Drill'),
  edm: pack('EDM Festival', 'DJs and Producers.', 'fa-compact-disc', '#22d3ee', edm, 'Electronic'),
  rnb: pack('R&B Soul', 'Smooth vocals.', 'fa-heart-crack', '#6366f1', rnb, 'R&B'),
  indie: pack('Indie Alt', 'Underground vibes.', 'fa-glasses', '#fef08a', indie, 'Indie'),
  old_school: pack('90s Nostalgia', 'The golden era.', 'fa-backward', '#14b8a6', old_school),
  y2k: pack('2000s Hits', 'Throwback jams.', 'fa-mobile-screen', '#f9a8d4', y2k),
};
