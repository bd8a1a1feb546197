import { uniform } from '../../core/chance';
import { showToast, updateUI } from '../../core/page';
import type { Song } from '../../core/record/song';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { underWay } from '../../core/under-way';
import { songWith } from '../../music/catalog/find';
import { tellForSure } from '../../shell/overlays/tell-for-sure';
import { approveSong } from './review';
import { changeScore } from './standing';

const LISTENING_MS = 2_000;

const isInVault = ({ status }: Song): boolean => status === 'unreleased';

/** All unreleased songs without a date, whatever the label has said about them. */
export function songsToPlay(): Song[] {
  const songs = state.songs.filter(isInVault);
  if (songs.length === 0) throw new Refusal('Empty Vault', 'Record a song first.', 'info');
  return songs;
}

/** The chance in percent that the label likes the song. */
function meetingOdds({ quality }: Pick<Song, 'quality'>): number {
  const { relationship } = state.label;
  return quality + (relationship > 80 ? 20 : relationship < 40 ? -20 : 0);
}

const listening = underWay();

/** Plays a song to the label, which decides at once. */
export function submitToAR(id: number): void {
  const song = songWith(id);
  if (!song || listening.has(String(id))) return;
  showToast('Pitching...', 'The A&R is listening...');
  listening.answer(String(id), LISTENING_MS, () => judge(id));
  updateUI();
}

function judge(id: number): void {
  const song = songWith(id);
  // In the meantime, the song may have been released, or the player may have left the label.
  if (!song || !isInVault(song) || !state.label.signed) return;
  const isLiked = uniform(0, 100) < meetingOdds(song);
  if (isLiked) {
    approveSong(song);
    changeScore('relationship', 5);
  } else song.approvalStatus = 'rejected';
  tellForSure('meetingVerdict', { id, isLiked });
  updateUI();
}
