import { orZero } from '../../core/numbers';
import { state } from '../../core/state';
import { log, type Week } from './week';

/** The highest possible cash. */
const MOST_CASH = 30e12;
/** What each song adds to the net worth, whatever a buyer would pay for it. */
const WORTH_OF_A_SONG = 5_000;

export function valueCareer(week: Week): void {
  if (state.cash < 0 && !state.loan) log(week, 'severe', 'WARNING: Negative Balance');
  state.cash = orZero(Math.min(MOST_CASH, state.cash));
  state.fans = orZero(state.fans);
  state.buzz = orZero(state.buzz);
  updateNetWorth();
}

/** Call this after changing the cash, because screens show both figures side by side. */
export function updateNetWorth(): void {
  const fame = Math.min(state.fans * 0.1, 50_000_000);
  const catalogue = state.songs.length * WORTH_OF_A_SONG;
  state.netWorth = state.cash + fame + catalogue - orZero(state.loan);
}
