/** Streams on each service; the player knows them as Soundify, Tunix, VidTube, SoundWave, Tixdal and Pulse. */
export interface PlatformStreams {
  spotify: number;
  apple: number;
  youtube: number;
  soundcloud: number;
  tidal: number;
  pulse: number;
}

export const noStreams = (): PlatformStreams => ({
  spotify: 0,
  apple: 0,
  youtube: 0,
  soundcloud: 0,
  tidal: 0,
  pulse: 0,
});

/** Streams by country code. */
export type CountryStreams = Record<string, number>;

/** How often a song is played. */
export interface SongStreams {
  /** In its whole life. */
  streams: number;
  /** Of the last counted week, of the one before, and of the best. */
  weeklyStreams: number;
  prevWeeklyStreams: number;
  peakWeeklyStreams: number;
  /** The last 12 counted weeks, the oldest first. */
  recentWeeks: number[];
  /** In its whole life, then of the last counted week, then since the month began. */
  platStreams: PlatformStreams;
  lastWeeklyPlatformStreams: PlatformStreams;
  monthlyPlatStreams: PlatformStreams;
  /** In its whole life, then of the last counted week. */
  regionalStreams: CountryStreams;
  regionalWeekly: CountryStreams;

  /** Out, but its first week is not counted yet. */
  pendingDebut?: boolean;
  /** The expected first week, from which the later ones fall. 0 when nobody has set one. */
  debutStreams: number;
  /** Luck that stays with the song: multiplies its streams for good. */
  destinyFactor: number;
  /** For how many weeks people had known the recording when it came out once more, and how often they had played it. */
  knownFor?: number;
  knownStreams?: number;
  /** Live recordings of the same song that were out before it. Each leaves half of the listeners. */
  takesBefore?: number;
  /** Its streams when it was four weeks old; 0 until then. */
  firstFourWeekStreams: number;
  /** Added once to the first counted week, from the launch of its album. */
  _albumLaunchBoost?: number;
  /** What that boost was. */
  albumDebutContribution?: number;
  /** When it last came out on a collection of known songs. */
  bestOfWeek?: number;
  /** What a guest feature streams at least in its first weeks. */
  _featureWeeklyFloor?: number;
  /** What a leak does to each of the first four weeks. */
  leakDebutFactor?: number;
  /** The weeks that a forced hit will have. */
  _forceHitMomentum?: {
    version: 1;
    kind: string;
    releaseWeek: number;
    debutStreams: number;
    weeklyTargets: number[];
  };
  _lastForceBoost?: number;
}

export const streamDefaults = (): SongStreams => ({
  streams: 0,
  weeklyStreams: 0,
  prevWeeklyStreams: 0,
  peakWeeklyStreams: 0,
  recentWeeks: [],
  platStreams: noStreams(),
  lastWeeklyPlatformStreams: noStreams(),
  monthlyPlatStreams: noStreams(),
  regionalStreams: {},
  regionalWeekly: {},
  debutStreams: 0,
  destinyFactor: 1,
  firstFourWeekStreams: 0,
});
