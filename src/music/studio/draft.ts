import { saveGame } from '../../core/page';
import type { SongDraft } from '../../core/record/catalogue';
import { state } from '../../core/state';
import { isWorthKeeping, type Session, session } from './session';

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
}

/** A phone may end the game while the player chooses a photo: what they have made and paid for so far waits for them. */
export function keepOpenSession(): void {
  if (session.value && isWorthKeeping(session.value)) keepDraft(session.value);
}

export function dropDraft(): void {
  delete state.songCreationDraft;
  saveGame();
}
