import { type Price, pay } from '../../common/price';
import { chance } from '../../core/chance';
import { open, showToast, updateUI } from '../../core/page';
import { canComeOut, isScheduled } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { songWith } from '../../music/catalog/find';
import { callOff } from '../../music/release/plan-single';
import { changeScore } from './standing';

/** What a revision adds to the quality of a song. */
export const REVISED = 12;
export const FOUGHT = { relationship: -20, trust: -15 } as const;

/** Whoever has kept creative control has the last word. The others have to hope that the label backs down. */
const chanceOfFight = (): number => (state.label.creativeControl ? 1 : 0.5);

/** A song that the label has turned down, as long as nothing was done about it. */
const rejectedSong = (id: number): Song | undefined => {
  const song = songWith(id);
  return song?.approvalStatus === 'rejected' && state.label.signed ? song : undefined;
};

export function acceptAnrRejection(id: number): void {
  const song = rejectedSong(id);
  if (!song) return;
  song.approvalStatus = 'shelved';
  if (isScheduled(song)) callOff(song);
  showToast('Track Shelved', 'The release has been removed from the A&R queue.');
  done();
}

export const revisionPrice = (): Price & { cash: number } => ({
  cash: 8_000 + 5_000 * state.label.tier,
  bookedAs: 'Studio Session',
  of: 'Revision',
  activity: 'studio',
  tooPoor: ['Insufficient Funds', 'You cannot afford the revision cost.'],
});

/** Nobody reviews a song that is out. */
export const canRevise = (song: Song): boolean => canComeOut(song);

/** The song keeps its place in the queue: the label answers next week. */
export function reviseForAnr(id: number): void {
  const song = rejectedSong(id);
  if (!song || !canRevise(song)) return;
  pay(revisionPrice());
  song.quality = Math.min(100, song.quality + REVISED);
  song.approvalStatus = 'pending';
  showToast('Resubmitted', 'Revised track is back in A&R review with improved quality.');
  done();
}

export function fightAnrDecision(id: number): void {
  const song = rejectedSong(id);
  if (!song) return;
  changeScore('relationship', FOUGHT.relationship);
  changeScore('trust', FOUGHT.trust);
  if (chance(chanceOfFight())) {
    song.approvalStatus = 'approved';
    showToast('Forced Through', 'The label backed down. Track approved. Relationship took a hit.');
  } else {
    showToast(
      'Rejected Again',
      'The label stood firm. Relationship damaged. Track remains rejected.',
      'error',
    );
  }
  done();
}

function done(): void {
  updateUI();
  open('openLabelHub');
}
