import { saveGame } from '../../core/page';
import type { SongDraft } from '../../core/record/catalogue';
import { state } from '../../core/state';
import { freshSession, type Session } from './session';

/** A career keeps one song that was left half-made; a newer one replaces it. */
export function keepDraft(session: Session): void {
  const { collabs, genres, themes, ...rest } = session;
  // A copy of its own: the session may go on.
  state.songCreationDraft = structuredClone({
    ...rest,
    genre: genres[0],
    genres,
    theme: themes.join(', '),
    themes,
    studioState: { collabs },
  }) as SongDraft;
  saveGame();
}

export function dropDraft(): void {
  delete state.songCreationDraft;
  saveGame();
}

/** The session that was left, with the defaults of a new one for whatever the draft does not know. */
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
    takes: draft.takes ?? fresh.takes,
    touches: draft.touches ?? [],
    masterStyle: draft.masterStyle ?? fresh.masterStyle,
    autoMusicSource: draft.autoMusicSource,
  };
}

/** Whether leaving the studio would lose something that the player made. Choices alone are quickly made again. */
export const isWorthKeeping = ({ title, cover, collabs }: Session): boolean =>
  title !== '' || cover !== null || collabs.length > 0;
