import type { CatalogueSource, CollabEntry, SampleInfo } from '../../core/record/song-credits';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import { DEFAULT_MASTER } from './options.data';
import { BEATS_LIST, COMPOSERS, MIX_ENGINEERS, REAL_WRITERS, type RosterRow } from './rosters.data';

/** Somebody hired for a song, as the session and its draft keep them. */
export interface CreditEntry {
  id: string;
  name: string;
  cost: number;
  /** Quality points. */
  qm: number;
}

export type CreditKind = 'writers' | 'beats' | 'composers' | 'mixers';

export const ROSTERS: Record<CreditKind, readonly RosterRow[]> = {
  writers: REAL_WRITERS,
  beats: BEATS_LIST,
  composers: COMPOSERS,
  mixers: MIX_ENGINEERS,
};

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
  /** Ids of the studio's tables. */
  takes: number;
  touches: readonly string[];
  masterStyle: string;
  autoMusicSource?: CatalogueSource;
}

/** The session that is open, and where in it the player stands. Null while nothing is being recorded. */
export const session = careerMemory<Session | null>(() => null);
export const step = careerMemory<1 | 2 | 3>(() => 1);

export function changeSession(change: Partial<Session>): void {
  if (session.value) session.set({ ...session.value, ...change });
}

export const creditOf = ({ id, name, cost, quality }: RosterRow): CreditEntry => ({
  id,
  name,
  cost,
  qm: quality,
});

/** Everything alone, and for nothing but the studio's hours. */
export const freshSession = (): Session => ({
  title: '',
  cover: null,
  format: 'Single',
  length: '3:00',
  explicit: false,
  genres: [state.genre || 'Pop'],
  themes: ['Love'],
  credits: {
    writers: [creditOf(REAL_WRITERS[0]!)],
    beats: [creditOf(BEATS_LIST[0]!)],
    composers: [{ ...creditOf(COMPOSERS[0]!), name: 'Write Yourself (DIY)' }],
    mixers: [creditOf(MIX_ENGINEERS[0]!)],
  },
  collabs: [],
  sample: null,
  takes: 1,
  touches: [],
  masterStyle: DEFAULT_MASTER,
});
