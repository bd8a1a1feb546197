/*
 * Changes the running career's contract: approves its music, raises its royalties to 100% or ends
 * the deal. Each action alters the state first and finishes with `settle`, which saves the career,
 * redraws the page and shows what was done. The messages also name what the change doesn't lift,
 * such as an open advance or a guest who hasn't agreed.
 */
import { unrecoupedAdvance } from '../../business/labels/advance';
import { becomeIndependent } from '../../business/labels/renewal';
import { together } from '../../common/together';
import { formatMoney } from '../../core/format';
import { saveGame, showToast, updateUI } from '../../core/page';
import { canComeOut } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { awaitedFor } from '../../music/release/album/readiness';
import { isCleared } from '../../music/release/clearance';

/** What players may do to their contract with a label, as if it had never been signed that way. */

const works = () => [...state.songs, ...state.projects];

/** Unreleased music that the label hasn't approved. */
export const unapproved = (): number => works().filter((work) => canComeOut(work) && !isCleared(work)).length;

/** Other artists whose word no label can give. */
function stillAwaited(): string[] {
  // An empty array drops a song from the list, so a pending guest without a name isn't mentioned.
  const guests = state.songs
    .filter(canComeOut)
    .flatMap(({ mateApprovalStatus, mateApprovalName }) =>
      mateApprovalStatus === 'pending' && mateApprovalName ? [mateApprovalName] : [],
    );
  // The set keeps an artist who is awaited on several works from being named more than once.
  return [...new Set([...guests, ...state.projects.filter(canComeOut).flatMap(awaitedFor)])];
}

export function mogulApproveReleases(): void {
  // Only the label's approval is set. `mateApprovalStatus` stays as it is, which is why
  // `stillAwaited` can still find names afterwards.
  for (const work of works()) work.approvalStatus = 'approved';
  const names = stillAwaited();
  settle(
    'Override Applied',
    names.length > 0
      ? sentence`Every pending release is approved. Still waiting on: ${together(names)}.`
      : 'Every pending release is approved.',
  );
}

export function mogulImproveContract(): void {
  const { label } = state;
  label.royaltyRate = 100;
  const terms = ['You now keep 100% of recording royalties.'];
  const advance = unrecoupedAdvance();
  if (advance > 0) terms.push(sentence`They pay back your advance of ${formatMoney(advance)} first.`);
  if (label.dealType === '360 Deal') terms.push(TENTH);
  settle('Contract Rewritten', terms.join(' '));
}

/** Under a 360 deal. */
export const TENTH = 'The label still takes a tenth of your merch and your wages.';

export function mogulExitContract(): void {
  // The pending works are picked before the deal ends, so the choice rests on their status under
  // the label. They are approved afterwards, so that this status is the one that stays.
  const pending = works().filter(({ approvalStatus }) => approvalStatus === 'pending');
  becomeIndependent();
  for (const work of pending) work.approvalStatus = 'approved';
  settle('Contract Ended', 'You are independent with no exit penalty.');
}

function settle(title: string, message: string): void {
  saveGame();
  updateUI();
  showToast(title, message, 'success');
}
