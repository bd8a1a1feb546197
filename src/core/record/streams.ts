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
