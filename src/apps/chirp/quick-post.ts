import { cvtCareerActionAllowed } from '../../common/career-guard';
import { addPostToFeed } from '../../common/posts';
import { energyCost } from '../../core/energy';
import { updateUI } from '../../core/page';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';

/** Posts a typed line at once, without the composer. */
export function postCustomTweet(typed: string): void {
  if (!cvtCareerActionAllowed('social')) return;
  const text = typed.trim();
  if (!text) return;
  const energy = energyCost(5);
  if (state.energy < energy) throw new Refusal('Tired', 'Not enough energy!');
  addPostToFeed(state.name, text, { byHand: true });
  state.energy -= energy;
  updateUI();
}
