import type { CatalogueSource } from './song-credits';

/** An album that is being put together, as plain data. Its strength and price are worked out from it. */
export interface ProjectDraft {
  title: string;
  cover: string | null;
  /** The format, such as "Studio Album". It decides how many tracks the album can have. */
  albumType: string;
  /** Song ids in track order. */
  songs: readonly number[];
  leadSingleId: number | null;
  /** Artists hired for the whole album. Their price was paid when they were added. */
  collabs: readonly { name: string; price: number }[];

  genre: string;
  subGenre: string;
  mood: string;
  description: string;
  era: string;
  concept: string;
  explicit: boolean;

  /** An id from `DISTRIBUTORS`. Only used by players without a label. */
  distributor: string;
  distribution: 'digital' | 'physical' | 'exclusive';
  releaseStrategy: 'standard' | 'surprise' | 'long';
  /** In dollars. So is the promo budget. */
  recordingBudget: number;
  marketing: number;
  /** The album in the outside music catalogue that it was imported from. */
  autoMusicSource?: CatalogueSource;
}
