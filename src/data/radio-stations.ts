import { sameId } from '../core/ids';
import type { RotationLevel } from '../core/record/song-promotion';

export interface RadioStation {
  id: string;
  name: string;
  /** The frequency in MHz. */
  freq: string;
  /** The genre that it plays. */
  genre: string;
  /** From a local station to a global one. Costs and results grow with it. */
  tier: 1 | 2 | 3 | 4;
  /** The buzz that an artist needs here. */
  reqBuzz: number;
  /** The price of a pitch in dollars. */
  cost: number;
  /** How many people hear a song when it is played once. */
  impact: number;
  /** The host. */
  dj: string;
  djTitle: string;
  accent: string;
}

export const RADIO_STATIONS: readonly RadioStation[] = [
  {
    id: 'local',
    name: 'Local FM',
    freq: '88.7',
    genre: 'Mixed',
    tier: 1,
    reqBuzz: 0,
    cost: 50,
    impact: 1_000,
    dj: 'DJ Porchlight',
    djTitle: 'Afternoon Drive Host',
    accent: '#4ade80',
  },
  {
    id: 'college',
    name: 'College Radio',
    freq: '91.3',
    genre: 'Indie / Alt',
    tier: 2,
    reqBuzz: 100,
    cost: 200,
    impact: 5_000,
    dj: 'DJ Dropout',
    djTitle: 'Student Union Program Dir.',
    accent: '#60a5fa',
  },
  {
    id: 'national',
    name: 'National Top 40',
    freq: '102.7',
    genre: 'Pop / Hip-Hop',
    tier: 3,
    reqBuzz: 2_000,
    cost: 5_000,
    impact: 50_000,
    dj: 'DJ Carousel',
    djTitle: 'Prime Time Director',
    accent: '#facc15',
  },
  {
    id: 'global',
    name: 'Global Hits Radio',
    freq: '107.9',
    genre: 'All Formats',
    tier: 4,
    reqBuzz: 10_000,
    cost: 25_000,
    impact: 200_000,
    dj: 'DJ Longwave',
    djTitle: 'Head of Global Programming',
    accent: '#f87171',
  },
];

export const stationWith = (id: number | string): RadioStation | undefined =>
  RADIO_STATIONS.find((station) => sameId(station.id, id));

/** For each level of rotation: how many weeks the song is played, and how often. */
export const ROTATIONS: Record<RotationLevel, { weeks: number; plays: number }> = {
  Light: { weeks: 3, plays: 0.5 },
  Medium: { weeks: 5, plays: 1 },
  Heavy: { weeks: 8, plays: 2 },
};

/** The average number of plays in a week. */
export const weeklyPlays = ({ impact }: RadioStation, level: RotationLevel): number =>
  impact * 7 * (ROTATIONS[level] ?? ROTATIONS.Medium).plays;
