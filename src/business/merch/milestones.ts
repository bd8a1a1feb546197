/*
 * Compares the stock and revenue of all products with a few marks and tells the player when one is
 * first passed. Flags in state.merchMilestones remember what has been told, so a repeated call
 * stays quiet.
 */
import { addPostToFeed } from '../../common/posts';
import { showToast } from '../../core/page';
import { state } from '../../core/state';

const REVENUES = [
  [100_000, '$100K'],
  [1_000_000, '$1M'],
  [10_000_000, '$10M'],
] as const;

/** Announces milestones that the store has just reached. Each is announced once. */
export function _checkMerchMilestones(): void {
  state.merchMilestones ??= {};
  const reached = state.merchMilestones;
  // A product without a maxStock doesn't count, so missing stock figures are not taken for a
  // sellout.
  const soldOut = state.merch.some(({ maxStock = 0, stock = 0 }) => maxStock > 0 && stock <= 0);
  if (!reached.firstSellout && soldOut) {
    reached.firstSellout = true;
    showToast('Merch Milestone', 'First item sold out! Resale value is climbing.');
    addPostToFeed(state.name, 'SOLD OUT. Restock incoming. Thank you. 🙏 #merch');
  }
  const revenue = state.merch.reduce((sum, item) => sum + item.revenue, 0);
  reached.rev ??= {};
  for (const [dollars, inWords] of REVENUES) {
    // A jump from $90,000 to $1,200,000 passes two marks, and both are announced in one call.
    if (reached.rev[dollars] || revenue < dollars) continue;
    reached.rev[dollars] = true;
    showToast('Merch Milestone', `${inWords} in merch revenue!`);
  }
}
