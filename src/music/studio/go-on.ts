import { refuseOnBreak } from '../../common/career-guard';
import { open } from '../../core/page';
import { careerMemory } from '../../core/this-career';
import { enterStudio } from './enter';
import type { ReceiptLine } from './receipt';
import { checkTitle, createSongFull } from './record-song';
import { type Session, session, step } from './session';

interface Finished {
  /** The id of the song. */
  id: number;
  receipt: readonly ReceiptLine[];
  session: Session;
}

/** The last recorded song, for the receipt and for recording another one like it. */
export const finished = careerMemory<Finished | null>(() => null);

/** Goes to the next step. After the last one, records the song. */
export function goOn(): void {
  if (!session.value) return;
  checkTitle(session.value.title);
  if (step.value === 3) recordTrack(session.value);
  else step.set(step.value === 1 ? 2 : 3);
}

function recordTrack(made: Session): void {
  const { song, receipt } = createSongFull(made);
  finished.set({ id: song.id, receipt, session: made });
  session.set(null);
  // Going back from the receipt should lead to the player's songs, not to the finished session.
  open('songs');
  open('song-summary-full');
}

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
