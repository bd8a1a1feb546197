import { saveGame } from '../../core/page';
import { state } from '../../core/state';
import { forgetMeasured } from '../levels/evaluate';
import { _logAwardHistory, type AwardRow, type AwardTotals, getAwardTotals } from './award-history';

/** The player has just won. Whoever calls has put the trophy among `myAwards`. */
export function recordPlayerAwardWin(win: Omit<AwardRow, 'result' | 'year'>): AwardTotals {
  _logAwardHistory({ ...win, result: 'won' });
  forgetMeasured();
  const totals = getAwardTotals();
  state.nominationsCount = totals.nominations;
  saveGame();
  return totals;
}
