import { uniform } from '../../core/chance';
import { open, showToast, updateUI } from '../../core/page';
import { canComeOut } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { underWay } from '../../core/under-way';
import { songWith } from '../../music/catalog/find';
import { approveSong } from './review';
import { changeScore } from './standing';

const LISTENING_MS = 2_000;

/** Everything that the label could hear today, also what had its date before they signed the player. */
export function songsToPlay(): Song[] {
  const songs = state.songs.filter(canComeOut);
  if (songs.length === 0) throw new Refusal('Empty Vault', 'Record a song first.');
  return songs;
}

/** How likely they are to like it at the first hearing, in percent. */
export function meetingOdds({ quality }: Pick<Song, 'quality'>): number {
  const { relationship } = state.label;
  return quality + (relationship > 80 ? 20 : relationship < 40 ? -20 : 0);
}

/** Who has said yes need not hear it again, and nobody changes their mind within a week. */
export const isHeard = ({ approvalStatus, heardWeek }: Song): boolean =>
  approvalStatus === 'approved' || heardWeek === state.week;

const listening = underWay();

/** Plays a song to the executives. They say at once what they think of it. */
export function submitToAR(id: number): void {
  const song = songWith(id);
  if (!song || isHeard(song) || listening.has(String(id))) return;
  showToast('Pitching...', 'The A&R is listening...');
  listening.answer(String(id), LISTENING_MS, () => judge(id));
  updateUI();
}

/** The song that plays in their office right now. */
export const songOnAir = (): Song | undefined => state.songs.find(({ id }) => listening.has(String(id)));

function judge(id: number): void {
  const song = songWith(id);
  // By now it may be out, or the player free.
  if (!song || !canComeOut(song) || isHeard(song) || !state.label.signed) return;
  song.heardWeek = state.week;
  const isLiked = uniform(0, 100) < meetingOdds(song);
  if (isLiked) {
    approveSong(song);
    changeScore('relationship', 5);
  } else song.approvalStatus = 'rejected';
  open('meetingVerdict', { id, isLiked });
  updateUI();
}
