import { state } from '../../core/state';
import { DEFAULT_MASTER } from './options.data';
import { BEATS_LIST, COMPOSERS, MIX_ENGINEERS, REAL_WRITERS, type RosterRow } from './rosters.data';
import type { CreditEntry, CreditKind, Session } from './session';

export const ROSTERS: Record<CreditKind, readonly RosterRow[]> = {
  writers: REAL_WRITERS,
  beats: BEATS_LIST,
  composers: COMPOSERS,
  mixers: MIX_ENGINEERS,
};

export const creditOf = ({ id, name, cost, quality }: RosterRow): CreditEntry => ({
  id,
  name,
  cost,
  qm: quality,
});

/** A new session in which the artist does everything alone. Only the studio time costs money. */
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
  lyrics: '',
  takes: 1,
  touches: [],
  masterStyle: DEFAULT_MASTER,
  writer: 'Self',
  beat: 'b1',
});

/** The unfinished session. Fields that an old draft lacks get their defaults. */
export function draftedSession(): Session | null {
  const draft = state.songCreationDraft && structuredClone(state.songCreationDraft);
  if (!draft) return null;
  const fresh = freshSession();
  const filled = <T>(list: readonly T[] | undefined, otherwise: readonly T[]) =>
    list?.length ? list : otherwise;
  const { credits = {}, genre, theme } = draft;
  return {
    title: draft.title ?? '',
    cover: draft.cover ?? null,
    format: draft.format ?? fresh.format,
    length: draft.length ?? fresh.length,
    explicit: draft.explicit ?? false,
    genres: filled(draft.genres, genre ? [genre] : fresh.genres),
    themes: filled(draft.themes, theme ? theme.split(', ') : fresh.themes),
    credits: {
      writers: filled(credits.writers, fresh.credits.writers),
      beats: filled(credits.beats, fresh.credits.beats),
      composers: filled(credits.composers, fresh.credits.composers),
      mixers: filled(credits.mixers, fresh.credits.mixers),
    },
    collabs: draft.studioState?.collabs ?? [],
    sample: draft.sample ?? null,
    lyrics: draft.lyrics ?? '',
    takes: draft.takes ?? fresh.takes,
    touches: draft.touches ?? [],
    masterStyle: draft.masterStyle ?? fresh.masterStyle,
    autoMusicSource: draft.autoMusicSource,
    writer: draft.writer ?? fresh.writer,
    beat: draft.beat ?? fresh.beat,
  };
}
