/*
 * Picks one sentence of advice by the first check that applies: no focus, an album beyond the
 * manager's tier, low morale, and last whether the release is out.
 */
import { isReleased } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { canWorkOn, focus } from '../work/campaign-target';

/** What the manager would do next. */
export function advice(): string {
  const target = focus();
  if (!target) return 'Create a song or album, then choose it as your campaign focus.';
  if (!canWorkOn(target)) {
    return 'Album campaigns need a Campaign Director or Executive Manager. Choose a song with your current manager.';
  }
  // Warns at 40, some way above the 30 at which a renewal ends the contract.
  if (state.management.morale <= 40) {
    return 'Your manager’s morale is low. Resolve salary reviews and unpaid salary to avoid a departure.';
  }
  const { title } = target.work;
  return isReleased(target.work)
    ? `Keep ${title} visible with a coordinated campaign. Promotion increases hype, not guaranteed streams or awards.`
    : `Build anticipation for ${title} before release. Campaigns can increase hype and pre-release demand.`;
}
