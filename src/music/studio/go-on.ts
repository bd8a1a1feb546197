import { refuseOnBreak } from '../../common/career-guard';
import { open } from '../../core/page';
import { careerMemory } from '../../core/this-career';
import { inSteps } from '../../shell/making/in-steps';
import { enterStudio } from './enter';
import { attemptCloseStudio } from './leave';
import type { ReceiptLine } from './receipt';
import { checkTitle, createSongFull } from './record-song';
import { type Session, session } from './session';

export const STEPS = ['setup', 'booth', 'mix'] as const;
export type Step = (typeof STEPS)[number];

interface Finished {
  /** The id of the song. */
  id: number;
  receipt: readonly ReceiptLine[];
  session: Session;
}

/** The last recorded song, for the receipt and for recording another one like it. */
export const finished = careerMemory<Finished | null>(() => null);

export const studioSteps = inSteps(session, {
  steps: STEPS,
  check: ({ title }) => checkTitle(title),
  make(made): Finished {
    const { song, receipt } = createSongFull(made);
    return { id: song.id, receipt, session: made };
  },
  finish(made) {
    finished.set(made);
    // Going back from the receipt should lead to the player's songs, not to the finished session.
    open('songs');
    open('song-summary-full');
  },
  close: attemptCloseStudio,
});

/** Starts a new song with the same choices. A sample must be cleared again. */
export function replay(): void {
  if (!finished.value) return;
  refuseOnBreak('studio');
  enterStudio({
    ...finished.value.session,
    sample: null,
    autoMusicSource: undefined,
    themeDemand: undefined,
  });
}
