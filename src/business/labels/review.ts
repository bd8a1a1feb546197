import { type Price, pay } from '../../common/price';
import { showToast, updateUI } from '../../core/page';
import { canComeOut } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { projectWith, songWith } from '../../music/catalog/find';

export type PitchKind = 'song' | 'project';

export const LABEL_PITCH: Price = {
  energy: 10,
  tooTired: ['Tired', 'Need 10 Energy to pitch.'],
};
/** The latest week of the answer, and the chance of one in each week before. */
export const ANSWER: Record<PitchKind, { weeks: number; early: number }> = {
  song: { weeks: 2, early: 0.4 },
  project: { weeks: 3, early: 0.3 },
};

/** Songs that are only on vinyl also need the label's word before they can be streamed. */
export const isForLabel = (item: Song | Project): boolean =>
  canComeOut(item) || ('physicalOnly' in item && item.physicalOnly === true);

/** Sends unreleased music to the label, also again. False if that isn't possible. */
export function pitchItemToLabel(kind: PitchKind, id: number): boolean {
  const item = kind === 'song' ? songWith(id) : projectWith(id);
  if (!item || !isForLabel(item) || !state.label.signed) return false;
  pay(LABEL_PITCH);
  Object.assign(item, {
    approvalStatus: 'pending',
    pitchedWeek: state.week,
    reviewDueWeek: state.week + ANSWER[kind].weeks,
  });
  showToast('Pitched!', 'Sent to Label A&R. Await their email.', 'info');
  updateUI();
  return true;
}

/** With this much buzz, the label expects more of the player. */
const TALKED_ABOUT = 1_000;

/** The chance in percent that the label approves a song in its weekly review. */
export const songOdds = ({ quality }: Pick<Song, 'quality'>): number =>
  quality + state.label.relationship / 2 + (state.buzz > TALKED_ABOUT ? 20 : 0);

/** Approves a song, and sets its hype to what the label pays for. */
export function approveSong(song: Song): void {
  song.approvalStatus = 'approved';
  song.promotionBudget = 10_000;
}
