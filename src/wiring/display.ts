import { catchUpBankWeeks } from '../business/bank/bank-week';
import { updateAudience } from '../career/dashboard/figures';
import { checkCareerLevelUp } from '../career/levels/level-up';
import { holdUnlimitedEnergy } from '../core/energy';
import { state } from '../core/state';
import { onOpenRefresh, onRefresh, onRefreshAsked } from '../shell/router/refresh';
import { repairFigures } from '../shell/router/repair-figures';
import { getSoundifyListenerCap } from '../sim/model/monthly-listeners';
import { updateNetWorth } from '../sim/week/net-worth';

/** At every call of `updateUI`, before the screen is redrawn. */
onRefreshAsked.set([
  ['the bank catches up with the calendar', catchUpBankWeeks],
  ['unlimited energy is held up', holdUnlimitedEnergy],
]);

/** At most once a frame: updates figures that the screen shows. */
onRefresh.set([
  ['figures are numbers', repairFigures],
  ['the net worth follows the cash', updateNetWorth],
  ['listeners stay below their cap', capListeners],
]);

/** At most once a frame, unless a phone app covers the game. */
onOpenRefresh.set([
  ['the career may rise a level', checkCareerLevelUp],
  ['the audience follows the fans', updateAudience],
]);

function capListeners(): void {
  state.listeners = Math.min(getSoundifyListenerCap(), Math.max(0, Math.floor(state.listeners)));
}
