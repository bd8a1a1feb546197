/*
 * Charges for a coaching session, then raises the acting skill by 1 to 3 points within the range 1
 * to 100.
 */
import { type Price, pay } from '../../common/price';
import { whole } from '../../core/chance';
import { within } from '../../core/numbers';
import { showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';

export const COACHING: Price = {
  energy: 20,
  activity: 'cinema',
  tooTired: ['Not enough energy', 'Training needs 20 energy.'],
};

export function trainActing(): void {
  pay(COACHING);
  const gain = whole(1, 3);
  state.actingSkill = within(1, state.actingSkill + gain, 100);
  // Experience follows the rolled gain: at skill 99, a gain of 3 adds 30 here.
  state.cinemaCareer.actingXP += gain * 10;
  showToast('Acting session complete', `Acting Skill +${gain}.`, 'success');
  updateUI();
}
