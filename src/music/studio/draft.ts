import { saveGame } from '../../core/page';
import type { SongDraft } from '../../core/record/catalogue';
import { state } from '../../core/state';
import { isWorthKeeping, type Session, session } from './session';

/** Stores the unfinished song. A career has only one, so it replaces the last. */
export function keepDraft(session: Session): void {
  const { collabs, genres, themes, themeDemand: _, ...rest } = session;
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
