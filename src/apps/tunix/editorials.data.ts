import { PLAYLIST_COVERS } from '../../data/pictures';

/** A playlist by the editors of Tunix. Careers store its id. */
export interface Editorial {
  id: string;
  title: string;
  /** One line about it. */
  description: string;
  colour: string;
  /** Shown if its first song has no picture. */
  cover: string;
  /** A song belongs here if its genre contains one of these. */
  genres: readonly string[];
}

/** Keep the order: songs without a known genre are spread over the playlists by it. */
export const EDITORIALS: readonly Editorial[] = [
  {
    id: 'pop',
    title: 'A-List Pop',
    description: 'The defining pop records of the moment.',
    colour: '#7443cf',
    cover: PLAYLIST_COVERS.pop,
    genres: ['pop'],
  },
  {
    id: 'hiphop',
    title: 'Rap Life',
    description: 'Hip-hop records powering the culture this week.',
    colour: '#9f3851',
    cover: PLAYLIST_COVERS.rap,
    genres: ['hip hop', 'hip-hop', 'rap'],
  },
  {
    id: 'rnb',
    title: 'R&B Now',
    description: 'The latest voices and essential R&B records.',
    colour: '#7d4aa6',
    cover: PLAYLIST_COVERS.hits,
    genres: ['r&b', 'rnb'],
  },
  {
    id: 'afropop',
    title: 'Afropop Now',
    description: 'The pulse of Afropop, from Lagos to the world.',
    colour: '#238061',
    cover: PLAYLIST_COVERS.viral,
    genres: ['afro'],
  },
  {
    id: 'trap',
    title: 'Trap Now',
    description: 'Heavy drums and the latest trap records.',
    colour: '#a96c33',
    cover: PLAYLIST_COVERS.rock,
    genres: ['trap'],
  },
  {
    id: 'jazz',
    title: 'Jazz Now',
    description: 'New voices, modern classics and deep improvisation.',
    colour: '#386fa4',
    cover: PLAYLIST_COVERS.indie,
    genres: ['jazz'],
  },
];
