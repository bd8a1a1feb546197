import { open } from '../../core/page';
import { refuseUnread } from '../../core/refusal';
import { careerMemory } from '../../core/this-career';
import { inSteps } from '../../shell/making/in-steps';
import { openSongCreator } from './enter';
import { attemptCloseStudio } from './leave';
import type { ReceiptLine } from './receipt';
import { checkTitle, createSongFull } from './record-song';
import { session } from './session';

export const STEPS = ['setup', 'booth', 'mix'] as const;
export type Step = (typeof STEPS)[number];

interface Finished {
  /** The id of the song. */
  id: number;
  receipt: readonly ReceiptLine[];
}

/** The last recorded song, for its receipt. */
export const finished = careerMemory<Finished | null>(() => null);

export const studioSteps = inSteps(session, {
  steps: STEPS,
  check: ({ title }) => checkTitle(title),
  make(made): Finished {
    const { song, receipt } = createSongFull(made);
    return { id: song.id, receipt };
  },
  keptAs: 'songCreationDraft',
  finish(made) {
    finished.set(made);
    // Going back from the receipt should lead to the player's songs, not to the finished session.
    open('songs');
    open('song-summary-full');
  },
  close: attemptCloseStudio,
});

/**
 * Asks for the song again. Its draft has gone with the recording, so the player reads that there is none, and starts
 * another song from nothing: this one is saved and paid.
 */
export function replay(): void {
  refuseUnread();
  void openSongCreator(true);
}
