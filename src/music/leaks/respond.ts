import { energyCost } from '../../core/energy';
import { count } from '../../core/numbers';
import { showToast, updateUI } from '../../core/page';
import type { LeakAnswer } from '../../core/record/leak';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { closeModal } from '../../shell/overlays/modal';
import { ANSWERS, type Price } from './answers';
import { isAnswered, leakWith, targetOf } from './incidents';

/** The player's answer to a leak. Whatever refuses it leaves the career as it was and the question open. */
export function respond(id: string, key: LeakAnswer): void {
  const leak = leakWith(id);
  if (leak?.status !== 'unresolved') return;
  const { isOnce, price, act } = ANSWERS[key];
  if (isOnce && leak.history.some(({ action }) => action === key)) {
    showToast('Already done', 'Choose a different response to this leak.', 'info');
    return;
  }
  if (!targetOf(leak)) {
    leak.status = 'resolved';
    closeModal();
    updateUI();
    return;
  }
  if (isAnswered(leak)) return;

  pay(price?.(leak));
  const summary = act(leak);
  if (summary === null) return;
  leak.response = key;
  leak.history.push({ week: state.week, action: key, summary });
  closeModal();
  showToast('Leak response', summary, 'info');
  updateUI();
}

export const isAffordable = ({ cash = 0, energy = 0 }: Omit<Price, 'refusal'> = {}): boolean =>
  count(state.cash) >= cash && count(state.energy) >= energyCost(energy);

function pay(price?: Price): void {
  if (!price) return;
  const { cash = 0, energy = 0, refusal } = price;
  if (!isAffordable(price)) throw new Refusal(`Not enough ${cash > 0 ? 'cash' : 'energy'}`, refusal);
  state.cash -= cash;
  state.energy -= energyCost(energy);
}
