import type { CatalogueSource } from '../../../core/record/song-credits';
import { state } from '../../../core/state';
import { careerMemory } from '../../../core/this-career';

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

/** The album that is being put together, and the page of the creator. Null while there is none. */
export const draft = careerMemory<ProjectDraft | null>(() => null);
export const creatorStep = careerMemory(() => 1);
/** Counts the visits: a cover that arrives late belongs to the draft it was chosen for. */
export const creatorVisit = careerMemory(() => 0);

export function changeDraft(change: Partial<ProjectDraft>): void {
  if (draft.value) draft.set({ ...draft.value, ...change });
}

export const newDraft = (): ProjectDraft => ({
  title: '',
  cover: null,
  albumType: 'Studio Album',
  songs: [],
  leadSingleId: null,
  collabs: [],
  genre: state.genre || 'Pop',
  subGenre: '',
  mood: '',
  description: '',
  era: '',
  concept: '',
  explicit: false,
  distributor: 'distrokid',
  distribution: 'digital',
  releaseStrategy: 'standard',
  recordingBudget: 0,
  marketing: 0,
});
