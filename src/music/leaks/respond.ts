import { pay } from '../../common/price';
import { showToast, updateUI } from '../../core/page';
import { refuseUnread } from '../../core/refusal';
import { state } from '../../core/state';
import { closeModal, modal } from '../../shell/overlays/modal';
import type { LeakAnswer } from '../catalog/leak';
import { isAnswered, leakWith, targetOf } from '../catalog/leak-incidents';
import { ANSWERS } from './answers';

/** Carries out the player's reaction to a leak. If it refuses, nothing changes, and the player can choose again. */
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

  const question = modal.value;
  if (price) pay(price(leak));
  else refuseUnread();
  const summary = act(leak);
  leak.response = key;
  leak.history.push({ week: state.week, action: key, summary });
  // An album that came out is celebrated on a card of its own.
  if (modal.value === question) closeModal();
  showToast('Leak response', summary, 'info');
  updateUI();
}
