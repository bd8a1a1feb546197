import { saveGame } from '../../core/page';
import type { SongDraft } from '../../core/record/catalogue';
import { state } from '../../core/state';
import { freshSession } from './new-session';
import { isWorthKeeping, type Session, session } from './session';

/** Stores the unfinished song. A career has only one, so it replaces the last. */
export function keepDraft(session: Session): void {
  const { step, collabs, genres, themes, themeDemand, ...rest } = session;
  // A copy, because the session may go on.
  state.songCreationDraft = structuredClone({
    ...rest,
    genre: genres[0],
    genres,
    theme: themes.join(', '),
    themes,
    studioState: { collabs },
    mixer: 'diy',
    composer: 'none',
  }) as SongDraft;
}

/** Stores the song before the player chooses a photo, because phones sometimes close the game then. */
export function keepOpenSession(): void {
  if (session.value && isWorthKeeping(session.value)) keepDraft(session.value);
}

export function dropDraft(): void {
  delete state.songCreationDraft;
  saveGame();
}

/** Earlier versions kept guests who wait for the next song as an unfinished song without a title. */
export function welcomeWaitingGuests(): void {
  const draft = state.songCreationDraft;
  if (!draft || draft.title !== undefined) return;
  state.waitingGuests.push(...(draft.studioState?.collabs ?? []));
  delete state.songCreationDraft;
}

/** The unfinished session. Fields that an old draft lacks get their defaults. */
export function draftedSession(): Session | null {
  if (!state.songCreationDraft) return null;
  const draft = structuredClone(state.songCreationDraft);
  const fresh = freshSession();
  const filled = <T>(list: readonly T[] | undefined, otherwise: readonly T[]) =>
    list?.length ? list : otherwise;
  const { credits = {}, genre, theme } = draft;
  return {
    step: fresh.step,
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
