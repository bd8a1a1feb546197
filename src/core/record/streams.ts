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

/** False as long as nobody has counted a song's streams on each service. */
export const isCountedByService = (plays: PlatformStreams | undefined): plays is PlatformStreams =>
  plays !== undefined && Object.values(plays).some((count) => count > 0);

/**
 * The plays of a song on one service. Songs without a count there, such as those of other artists, get this percentage
 * of their streams.
 */
export function playsOfSong(
  { streams, platStreams }: { streams: number; platStreams?: PlatformStreams },
  service: keyof PlatformStreams,
  percent: number,
): number {
  return platStreams?.[service] || Math.floor((streams * percent) / 100) || 0;
}

/** Streams by country code. */
export type CountryStreams = Record<string, number>;

export interface SongStreams {
  /** Streams since the release. */
  streams: number;
  /** Streams of the last counted week, of the one before, and of the best one. */
  weeklyStreams: number;
  prevWeeklyStreams: number;
  peakWeeklyStreams: number;
  /** The last 12 counted weeks, the oldest first. */
  recentWeeks: number[];
  /** By service: since the release, of the last counted week, and since the month began. */
  platStreams: PlatformStreams;
  lastWeeklyPlatformStreams: PlatformStreams;
  monthlyPlatStreams: PlatformStreams;
  /** By country: since the release, and of the last counted week. */
  regionalStreams: CountryStreams;
  regionalWeekly: CountryStreams;

  /** Released, but its first week has not been counted yet. */
  pendingDebut?: boolean;
  /** The expected streams of the first week; later weeks decline from there. 0 if nothing has set it. */
  debutStreams: number;
  /** A lucky or unlucky factor that multiplies the streams of this song for good. */
  destinyFactor: number;
  /** The streams when it was four weeks old; 0 until then. */
  firstFourWeekStreams: number;
  /** Streams added to the first counted week by the launch of the album. */
  _albumLaunchBoost?: number;
  /** The boost that was added. */
  albumDebutContribution?: number;
  /** The least that a guest feature streams in its first weeks. */
  _featureWeeklyFloor?: number;
  /** Multiplies the streams of the first four weeks after a leak. */
  leakDebutFactor?: number;
  /** For hits that the player has forced: the streams planned for each week. */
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
