/** Who made a song, of what kind it is, and what it was built on. */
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
  /** The names on the chart: a joint or foreign one on collaborations, else the player's. */
  artist: string;
  mainArtist: string;
  /** The artist with the features. */
  artistCredit: string;
  ownerArtist?: string;
  /** The names of the guests, as the credit lists them. */
  featureArtists: string[];
  collabs: CollabEntry[];
  /** How many guests were ever on it, also those who were taken off. Missing until one comes or goes. */
  guestsEver?: number;
  /** Who is on the other side of a collaboration. */
  collabArtist?: Collaborator | null;
  producer?: string;
  producerCredits: string[];
  writerCredits: string[];
  composerCredits: string[];
  mixerCredits: string[];
  sampleData?: SampleInfo | null;
  /** Built on a sample that was never paid for. */
  hasUncleared?: boolean;
  /** That sample was found out; it is not looked for again. */
  sampleSuiteFired?: boolean;
  /** The entry of the outside catalogue that it was made from. */
  autoMusicSource?: CatalogueSource;
  /** Imported for an album that is not created yet. */
  autoMusicPending?: boolean;
}

/** A featured artist and the fee. */
export interface CollabEntry {
  name: string;
  price: number;
  /** The fee, as some older songs have it. */
  cost?: number;
  img?: string;
  mogul?: boolean;
}

export interface Collaborator {
  name: string;
  img?: string;
}

/** The song this one was built on. */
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
  /** An address, never a picture itself. */
  coverArt: string;
  coverAlternates: string[];
  artistId: string;
  artistCountry: string;
  artistNote: string;
  releaseGroupId: string;
  tracks: { title: string; length: number }[];
  /** On a track that was imported with its album. */
  trackNumber?: number;
  trackTitle?: string;
  trackLength?: number;
}

export const sourceTracks = { least: { title: '', length: 0 } };

/** The guests that a credit line has room for. */
export const guestNames = (collabs: readonly CollabEntry[]): string[] =>
  collabs.map(({ name }) => name).slice(0, 4);

export const creditLine = (artist: string, guests: readonly string[]): string =>
  guests.length > 0 ? `${artist} feat. ${guests.join(', ')}` : artist;

/** What follows from the least that is known of a song. */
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
