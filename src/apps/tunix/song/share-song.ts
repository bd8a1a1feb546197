import { type Price, pay } from '../../../common/price';
import { orZero } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';

export const SHARE = {
  energy: 5,
  activity: 'promotion',
  tooTired: ['Tired', 'Need 5 Energy'],
} satisfies Price;

export const BUZZ = 2;

/** Once a week in all. Otherwise a newcomer could share their way to the great labels, which look at buzz. */
export const hasSharedThisWeek = (): boolean => state.tunixSharedWeek === state.week;

/** Shares a song from its page, for a little buzz. */
export function shareTunixSong(title: string): void {
  if (hasSharedThisWeek()) throw new Refusal('Shared', 'You can share again next week.');
  pay(SHARE);
  state.tunixSharedWeek = state.week;
  state.buzz = orZero(state.buzz) + BUZZ;
  showToast('Shared', sentence`Shared "${title}" (+${BUZZ} Buzz)`, 'success');
  updateUI();
}
