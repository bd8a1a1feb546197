import { state } from '../../../core/state';
import { later } from '../../../core/this-career';
import { showModal } from '../../../shell/overlays/modal';
import { today } from './tribute';
import { TributeCard } from './tribute-card';

const CARD_AFTER_MS = 1_500;

/** Offers the gift on a card. For players who close it, it waits among the rewards. */
export function checkDailyLogin(): void {
  if (state.lastGodModeClaim === today()) return;
  state.isTributeWaiting = true;
  later(CARD_AFTER_MS, () => showModal('God Mode Daily ☀️', TributeCard));
}
