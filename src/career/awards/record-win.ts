import { saveGame } from '../../core/page';
import { state } from '../../core/state';
import { steps } from '../../core/steps';
import { _logAwardHistory, type AwardRow, type AwardTotals, getAwardTotals } from './award-history';

/** Runs after the player has won an award. */
export const onAwardWon = steps('an award is won');

/** Records a win. The caller must have added the trophy to `myAwards`. */
export function recordPlayerAwardWin(win: Omit<AwardRow, 'result' | 'year'>): AwardTotals {
  _logAwardHistory({ ...win, result: 'won' });
  onAwardWon.run();
  const totals = getAwardTotals();
  state.nominationsCount = totals.nominations;
  saveGame();
  return totals;
}
