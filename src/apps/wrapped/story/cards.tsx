import type { ComponentType } from 'preact';
import { Closing, Opening, Plays, YearPoster } from './frame-cards';
import { Albums, ChartedAlbums, ChartedSongs, Songs, TopSong, Videos } from './music-cards';
import { Audience, Moves, Services } from './people-cards';
import type { CardProps } from './pieces';

/** The story in its order. */
export const CARDS: readonly ComponentType<CardProps>[] = [
  Opening,
  Plays,
  TopSong,
  Songs,
  Albums,
  Videos,
  Services,
  ChartedSongs,
  ChartedAlbums,
  Audience,
  Moves,
  YearPoster,
  Closing,
];
