/*
 * Builds the session with which a new song starts, and gives access to the rosters by kind of
 * credit. `freshSession` returns new arrays and credits at each call, so sessions don't share
 * them.
 */
import { state } from '../../core/state';
import { DEFAULT_MASTER } from './options.data';
import { BEATS_LIST, COMPOSERS, MIX_ENGINEERS, REAL_WRITERS, type RosterRow } from './rosters.data';
import type { CreditEntry, CreditKind, Session } from './session';

/**
 * `freshSession` credits the first row of each list, so these rows must stay first.
 */
export const ROSTERS: Record<CreditKind, readonly RosterRow[]> = {
  writers: REAL_WRITERS,
  beats: BEATS_LIST,
  composers: COMPOSERS,
  mixers: MIX_ENGINEERS,
};

/**
 * Copies what a credit needs from its row. `quality` is called `qm` in the session.
 */
export const creditOf = ({ id, name, cost, quality }: RosterRow): CreditEntry => ({
  id,
  name,
  cost,
  qm: quality,
});

/** A new session in which the artist does everything alone. Only the studio time costs money. */
export const freshSession = (): Session => ({
  step: 1,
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
  lyrics: '',
  takes: 1,
  touches: [],
  masterStyle: DEFAULT_MASTER,
  writer: 'Self',
  beat: 'b1',
});
