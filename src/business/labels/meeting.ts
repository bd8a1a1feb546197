import { uniform } from '../../core/chance';
import { showToast, updateUI } from '../../core/page';
import { canComeOut } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { underWay } from '../../core/under-way';
import { songWith } from '../../music/catalog/find';
import { isSingleAhead } from '../../music/release/waiting';
import { tellForSure } from '../../shell/overlays/tell-for-sure';
import { approveSong } from './review';
import { changeScore } from './standing';

const LISTENING_MS = 2_000;

/** All unreleased songs that the label hasn't approved, including those that already have a date. */
export function songsToPlay(): Song[] {
  const songs = state.songs.filter(canComeOut);
  if (songs.length === 0) throw new Refusal('Empty Vault', 'Record a song first.');
  return songs;
}

/** The chance in percent that the label likes the song. */
export function meetingOdds({ quality }: Pick<Song, 'quality'>): number {
  const { relationship } = state.label;
  return quality + (relationship > 80 ? 20 : relationship < 40 ? -20 : 0);
}

/** Approved songs needn't be played again, and each song can only be played once a week. */
export const isHeard = ({ approvalStatus, heardWeek }: Song): boolean =>
  approvalStatus === 'approved' || heardWeek === state.week;

/** Nothing depends on this meeting: the song comes out with its album, or the label is reviewing it already. */
export const canDoWithout = (song: Song): boolean =>
  !isSingleAhead(song) || song.approvalStatus === 'pending';

const listening = underWay();

/** Plays a song to the label, which decides at once. */
export function submitToAR(id: number): void {
  const song = songWith(id);
  if (!song || isHeard(song) || listening.has(String(id))) return;
  showToast('Pitching...', 'The A&R is listening...');
  listening.answer(String(id), LISTENING_MS, () => judge(id));
  updateUI();
}

function judge(id: number): void {
  const song = songWith(id);
  // In the meantime, the song may have been released, or the player may have left the label.
  if (!song || !canComeOut(song) || isHeard(song) || !state.label.signed) return;
  song.heardWeek = state.week;
  const isLiked = uniform(0, 100) < meetingOdds(song);
  if (isLiked) {
    approveSong(song);
    changeScore('relationship', 5);
  } else song.approvalStatus = 'rejected';
  tellForSure('meetingVerdict', { id, isLiked });
  updateUI();
}
