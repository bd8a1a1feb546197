import { cvtCareerActionAllowed } from '../../common/career-guard';
import { checkPrice } from '../../common/price';
import { open } from '../../core/page';
import { whyNot } from '../../core/refusal';
import { careerMemory } from '../../core/this-career';
import { enterStudio } from './enter';
import { type ReceiptLine, receiptOf, totalOf } from './receipt';
import { checkTitle, createSongFull } from './record-song';
import { type Session, session, step } from './session';

interface Finished {
  /** Of the song. */
  id: number;
  receipt: readonly ReceiptLine[];
  session: Session;
}

/** What was recorded last, for its receipt and for another try. */
export const finished = careerMemory<Finished | null>(() => null);

/** What the next step waits for. */
export const missingFor = (made: Session, at: number): string | null =>
  whyNot(() => {
    checkTitle(made.title);
    if (at === 3) checkPrice(totalOf(receiptOf(made)));
  });

/** To the next step; after the last one the song is recorded. */
export function goOn(): void {
  if (!session.value) return;
  checkTitle(session.value.title);
  if (step.value === 3) recordTrack(session.value);
  else step.set(step.value === 1 ? 2 : 3);
}

function recordTrack(made: Session): void {
  const recording = createSongFull(made);
  if (!recording) return;
  finished.set({ id: recording.song.id, receipt: recording.receipt, session: made });
  session.set(null);
  // The way back from the receipt leads to the vault, not into a session that is over.
  open('songs');
  open('song-summary-full');
}

/** A new session with the same choices. A sample was cleared for one song only. */
export function replay(): void {
  if (!finished.value || !cvtCareerActionAllowed('studio')) return;
  enterStudio({ ...finished.value.session, sample: null, autoMusicSource: undefined });
}
