/*
 * Trades energy for buzz when a song is shared.
 */
import { type Price, pay } from '../../../common/price';
import { orZero } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';

export const SHARE = { energy: 5, tooTired: ['Tired', 'Need 5 Energy'] } satisfies Price;

const BUZZ = 2;

/** Shares a song from its page, for a little buzz. */
export function shareTunixSong(title: string): void {
  // Has to come first: it throws when the energy is too low, and then no buzz is given.
  pay(SHARE);
  state.buzz = orZero(state.buzz) + BUZZ;
  showToast('Shared', sentence`Shared "${title}" (+${BUZZ} Buzz)`, 'success');
  updateUI();
}
