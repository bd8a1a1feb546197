import { charge, receive } from '../../../common/price';
import { count, orZero } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';

/** The most that can be typed. */
const MOST = { cash: 1_000_000_000, energy: 5_000 } as const;

function setCash(dollars: number): void {
  const change = dollars - orZero(state.cash);
  const settle = change < 0 ? charge : receive;
  settle({ cash: Math.abs(change), bookedAs: 'exchange' });
}

/** Replaces cash or energy with the figure that the player has typed. */
export function applyGodStat(stat: keyof typeof MOST, typed: number | null): void {
  if (typed === null || !(typed >= 0)) throw new Refusal('Error', 'Invalid number.', 'info');
  const figure = Math.min(typed, MOST[stat]);
  if (stat === 'cash') setCash(figure);
  else state.energy = figure;
  updateUI();
  showToast('Updated', `${stat.toUpperCase()} set successfully.`);
}

/** The end of the scale for energy. */
export const MOST_LIVE_ENERGY = 500;

/** Follows a control while the player moves it. */
export function godModeUpdate(stat: 'cash' | 'energy' | 'buzz', value: number): void {
  const figure = Math.floor(count(value));
  if (stat === 'cash') setCash(figure);
  else if (stat === 'energy') state.energy = Math.min(MOST_LIVE_ENERGY, figure);
  else state.buzz = figure;
  updateUI();
}
