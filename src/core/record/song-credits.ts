/** The genres, the credits, and the sample or source of a song. */
export interface SongCredits {
  genre: string;
  /** Up to three, the main one first. */
  genres: string[];
  theme?: string;
  /** Up to three, the main one first. */
  themes: string[];
  explicit?: boolean;
  /** A label for display: "Single", "Album Track", "Mixtape Cut", "Feature". */
  type: string;
  masterStyle?: string;
  /** Written by the player. */
  lyrics?: string;
  /** The artists as the charts show them. On collaborations this can be a joint name or another artist. */
  artist: string;
  mainArtist: string;
  /** The artist, followed by the featured ones. */
  artistCredit: string;
  ownerArtist?: string;
  /** The names of the guests, as the credit lists them. */
  featureArtists: string[];
  collabs: CollabEntry[];
  /** The other artist of a collaboration. */
  collabArtist?: Collaborator | null;
  producer?: string;
  producerCredits: string[];
  writerCredits: string[];
  composerCredits: string[];
  mixerCredits: string[];
  sampleData?: SampleInfo | null;
  /** The song uses a sample that was not cleared. */
  hasUncleared?: boolean;
  /** The uncleared sample was discovered. It can't be discovered again. */
  sampleSuiteFired?: boolean;
  /** The song in the outside music catalogue that it was imported from. */
  autoMusicSource?: CatalogueSource;
  /** Imported for an album that the player hasn't created yet. */
  autoMusicPending?: boolean;
}

/** A featured artist and the fee. */
export interface CollabEntry {
  name: string;
  price: number;
  /** The fee, under its name in some older songs. */
  cost?: number;
  img?: string;
  mogul?: boolean;
}

export interface Collaborator {
  name: string;
  img?: string;
}

/** The song that was sampled. */
export interface SampleInfo {
  songTitle: string;
  artistName: string;
  streams: number;
  clearanceFee: number;
  cleared: boolean;
  ownSong: boolean;
}

/** A song or album of the outside music catalogue. */
export interface CatalogueSource {
  id: string;
  title: string;
  artist: string;
  date: string;
  genre: string;
  /** In milliseconds; 0 when the catalogue doesn't know. */
  length: number;
  type: string;
  country: string;
  label: string;
  /** The address of the picture, not the picture itself. */
  coverArt: string;
  coverAlternates: string[];
  artistId: string;
  artistCountry: string;
  artistNote: string;
  releaseGroupId: string;
  tracks: { title: string; length: number }[];
  /** Only on tracks that were imported with their album. */
  trackNumber?: number;
  trackTitle?: string;
  trackLength?: number;
}

export const sourceTracks = { least: { title: '', length: 0 } };

/** The first four guests, as a credit line has no room for more. */
export const guestNames = (collabs: readonly CollabEntry[]): string[] =>
  collabs.map(({ name }) => name).slice(0, 4);

export const creditLine = (artist: string, guests: readonly string[]): string =>
  guests.length > 0 ? `${artist} feat. ${guests.join(', ')}` : artist;

/** The credits of a song, worked out from its artist and genre. */
export function creditDefaults({
  genre,
  theme,
  artist,
  mainArtist = artist,
  collabs = [],
}: Pick<SongCredits, 'genre' | 'artist'> & Partial<SongCredits>): SongCredits {
  const featureArtists = guestNames(collabs);
  return {
    genre,
    genres: [genre],
    themes: theme ? [theme] : [],
    type: 'Single',
    artist,
    mainArtist,
    artistCredit: creditLine(mainArtist, featureArtists),
    featureArtists,
    collabs,
    producerCredits: [],
    writerCredits: [],
    composerCredits: [],
    mixerCredits: [],
  };
}
