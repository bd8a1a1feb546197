import { type Price, pay } from '../../common/price';
import { whole } from '../../core/chance';
import { within } from '../../core/numbers';
import { showToast, updateUI } from '../../core/page';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { keepOffers } from './offers';

export const COACHING: Price = {
  energy: 20,
  activity: 'cinema',
  tooTired: ['Not enough energy', 'Training needs 20 energy.'],
};

/** The coach has time once a week. Otherwise, unlimited energy would make a perfect actor in one. */
export function checkCoach(): void {
  if (state.cinemaCareer.coachedWeek === state.week) {
    throw new Refusal('Come back next week', "You've already worked with your coach this week.");
  }
}

export function trainActing(): void {
  checkCoach();
  pay(COACHING);
  // The roles of the week depend on the skill.
  keepOffers();
  const gain = whole(1, 3);
  state.actingSkill = within(1, state.actingSkill + gain, 100);
  state.cinemaCareer.actingXP += gain * 10;
  state.cinemaCareer.coachedWeek = state.week;
  showToast('Acting session complete', `Acting Skill +${gain}.`, 'success');
  updateUI();
}
