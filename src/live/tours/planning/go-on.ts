import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { checkStep } from '../draft/checks';
import { changePlan } from '../draft/draft';
import { launchTour } from '../draft/launch';

/** Goes to the next step. After the last one, puts the tour on sale. */
export function goOn(): void {
  const plan = state.tourDraft;
  if (!plan) return;
  if (plan.step < 3) {
    checkStep(plan, plan.step);
    changePlan({ step: plan.step === 1 ? 2 : 3 });
    return;
  }
  launchTour();
  // Going back from the new tour should lead to World, not to the finished plan.
  open('world');
  open('touring');
}

/** Goes to the previous step. From the first one, leaves the plan as it is. */
export function stepBack(): boolean {
  const step = state.tourDraft?.step ?? 1;
  if (step === 1) return false;
  changePlan({ step: step === 3 ? 2 : 1 });
  return true;
}
