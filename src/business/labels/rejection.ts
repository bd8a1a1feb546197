/*
 * Carries out the player's answer to a rejected song: shelve it, pay for a revision or fight the
 * decision. Each answer looks the song up again and does nothing unless it is still rejected and
 * the artist still signed, so repeating one after the status has changed has no effect. A
 * completed answer leads back to the label hub.
 */
import { type Price, pay } from '../../common/price';
import { chance } from '../../core/chance';
import { open, showToast, updateUI } from '../../core/page';
import { canComeOut } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { songWith } from '../../music/catalog/find';
import { changeScore } from './standing';

/** A song that the label has refused, unless the player has reacted already. */
const rejectedSong = (id: number): Song | undefined => {
  const song = songWith(id);
  return song?.approvalStatus === 'rejected' && state.label.signed ? song : undefined;
};

export function acceptAnrRejection(id: number): void {
  const song = rejectedSong(id);
  if (!song) return;
  song.approvalStatus = 'shelved';
  showToast('Track Shelved', 'The release has been removed from the A&R queue.');
  done();
}

/**
 * At tier 3, this is 8,000 + 3 × 5,000 = 23,000.
 */
export const revisionPrice = (): Price & { cash: number } => ({
  cash: 8_000 + 5_000 * state.label.tier,
  bookedAs: 'Studio Session',
  of: 'Revision',
  tooPoor: ['Insufficient Funds', 'You cannot afford the revision cost.'],
});

/** Released songs can't be revised. */
export const canRevise = (song: Song): boolean => canComeOut(song);

/** The label answers about the revised song next week. */
export function reviseForAnr(id: number): void {
  const song = rejectedSong(id);
  if (!song || !canRevise(song)) return;
  // Payment comes before the changes, so if it throws, the song keeps its quality and its status.
  pay(revisionPrice());
  // A quality of 70 becomes 82, but 95 gains only 5.
  song.quality = Math.min(100, song.quality + 12);
  song.approvalStatus = 'pending';
  showToast('Resubmitted', 'Revised track is back in A&R review with improved quality.');
  done();
}

export function fightAnrDecision(id: number): void {
  const song = rejectedSong(id);
  if (!song) return;
  // Both scores change before the draw, so winning costs as much as losing. After a loss the song
  // is still rejected, and the player can fight again.
  changeScore('relationship', -20);
  changeScore('trust', -15);
  if (chance(0.5)) {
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
