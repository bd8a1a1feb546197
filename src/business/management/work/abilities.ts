import type { ManagerCategory, ManagerTask, SocialCategory } from '../record';
import type { ManagerProfile, Tier } from '../roster';
import { applyToFestival, enterAwards } from './applications';
import { runCampaign } from './campaign';
import { runPost } from './social-post';

/** A kind of task: its name, the manager it needs and its effect. */
interface Ability<Category extends ManagerCategory> {
  label: string;
  /** The lowest tier that can do this. */
  tier: Tier;
  /** The task expires at the end of the week. */
  isOfTheWeek?: boolean;
  /** Returns the result as text. Throws `Unable` with the reason if it fails. */
  run: (task: ManagerTask<Category>, manager: ManagerProfile) => string;
}

export const ABILITIES: { [Category in ManagerCategory]: Ability<Category> } = {
  promotion: { label: 'Release campaigns', tier: 1, isOfTheWeek: true, run: runCampaign },
  chirp: { label: 'Chirp posting', tier: 1, isOfTheWeek: true, run: runPost },
  awards: { label: 'Award submissions', tier: 1, run: enterAwards },
  instapic: { label: 'Instapic posting', tier: 2, isOfTheWeek: true, run: runPost },
  events: { label: 'Festival applications', tier: 2, run: applyToFestival },
  cliptok: { label: 'ClipTok artwork posts', tier: 3, isOfTheWeek: true, run: runPost },
};

export const SOCIAL: readonly SocialCategory[] = ['chirp', 'instapic', 'cliptok'];
