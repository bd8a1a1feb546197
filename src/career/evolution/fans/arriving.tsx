/*
 * Tells the player about fans gained since the last weekly count, and shows nothing if there are
 * none.
 */
import { formatCompact } from '../../../core/format';
import { orZero } from '../../../core/numbers';
import { fansNow } from '../fanbase';
import { cvtEnsureCareerEvolution } from '../record';

/** Says how many fans haven't been assigned to a region yet. */
export function Arriving() {
  const { fanbase, break: pause } = cvtEnsureCareerEvolution();
  // The same difference that countFans gives to moveFans: 1,250 fans against 1,000 counted leaves
  // 250.
  const arriving = fansNow() - orZero(fanbase.lastFanTotal);
  if (arriving <= 0) return null;
  return (
    <p class="small mt-1.5">
      {formatCompact(arriving)} more have come{' '}
      {fanbase.restTotal === undefined ? 'this week' : 'since your break began'}.{' '}
      {pause.active ? 'After your first week back' : 'Next week'} you'll see where they live.
    </p>
  );
}
