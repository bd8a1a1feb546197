import type { CatalogueSource } from './song-credits';

/** An album while it is being put together: plain data, from which its strength, its price and the album follow. */
export interface ProjectDraft {
  title: string;
  cover: string | null;
  /** The format, such as "Studio Album"; it decides how many tracks it takes. */
  albumType: string;
  /** The chosen songs, in track order. */
  songs: readonly number[];
  leadSingleId: number | null;
  /** Hired for the whole album and paid when they were added. */
  collabs: readonly { name: string; price: number }[];

  genre: string;
  subGenre: string;
  mood: string;
  description: string;
  era: string;
  concept: string;
  explicit: boolean;

  /** Of `DISTRIBUTORS`; it counts for players without a label. */
  distributor: string;
  distribution: 'digital' | 'physical' | 'exclusive';
  releaseStrategy: 'standard' | 'surprise' | 'long';
  /** Dollars, as is the promo budget. */
  recordingBudget: number;
  marketing: number;
  /** The release of the outside catalogue that it was taken from. */
  autoMusicSource?: CatalogueSource;
}
