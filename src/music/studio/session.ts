import { saveGame } from '../../core/page';
import type { CatalogueSource, CollabEntry, SampleInfo } from '../../core/record/song-credits';
import { careerMemory } from '../../core/this-career';

/** Somebody hired for a song, as the session and its draft keep them. */
export interface CreditEntry {
  id: string;
  name: string;
  cost: number;
  /** Quality points. */
  qm: number;
}

export type CreditKind = 'writers' | 'beats' | 'composers' | 'mixers';

/** A song while it is being made: plain data, from which the preview, the price and the song itself follow. */
export interface Session {
  title: string;
  cover: string | null;
  format: string;
  length: string;
  explicit: boolean;
  /** Up to three each, the main one first. */
  genres: readonly string[];
  themes: readonly string[];
  credits: Record<CreditKind, readonly CreditEntry[]>;
  collabs: readonly CollabEntry[];
  sample: SampleInfo | null;
  /** The player's own; the song is recorded without them. */
  lyrics: string;
  /** Ids of the studio's tables. */
  takes: number;
  touches: readonly string[];
  masterStyle: string;
  autoMusicSource?: CatalogueSource;
}

/** The session that is open, and where in it the player stands. Null while nothing is being recorded. */
export const session = careerMemory<Session | null>(() => null);
export const step = careerMemory<1 | 2 | 3>(() => 1);
/** Counts the sessions: an answer that comes late belongs to the one that asked for it. */
export const visit = careerMemory(() => 0);
/** It goes on with a draft, which is still there. */
export const isResumed = careerMemory(() => false);

export function changeSession(change: Partial<Session>): void {
  if (!session.value) return;
  session.set({ ...session.value, ...change });
  saveGame();
}

/** Whether leaving the studio would lose something that the player made. Choices alone are quickly made again. */
export const isWorthKeeping = ({ title, cover, collabs, lyrics, sample }: Session): boolean =>
  title !== '' || cover !== null || collabs.length > 0 || lyrics !== '' || isLicensed(sample);

/** Somebody was paid for it. */
const isLicensed = (sample: SampleInfo | null): boolean => Boolean(sample?.cleared && !sample.ownSong);
