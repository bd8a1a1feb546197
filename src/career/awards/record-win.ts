import { saveGame } from '../../core/page';
import { state } from '../../core/state';
import { steps } from '../../core/steps';
import { _logAwardHistory, type AwardRow, type AwardTotals, getAwardTotals } from './award-history';

/** There is one trophy more. */
export const onAwardWon = steps('an award is won');

/** The player has just won. Whoever calls has put the trophy among `myAwards`. */
export function recordPlayerAwardWin(win: Omit<AwardRow, 'result' | 'year'>): AwardTotals {
  _logAwardHistory({ ...win, result: 'won' });
  onAwardWon.run();
  const totals = getAwardTotals();
  state.nominationsCount = totals.nominations;
  saveGame();
  return totals;
}
