import { checkPrice } from '../../../common/price';
import { open } from '../../../core/page';
import { whyNot } from '../../../core/refusal';
import { state } from '../../../core/state';
import { checkLaunch, checkStep, needsPartner } from '../draft/checks';
import { changePlan, type TourDraft } from '../draft/draft';
import { launchPrice, launchTour } from '../draft/launch';

/** The reason why the player can't go on yet, or null. */
export const missingFor = (plan: TourDraft): string | null =>
  whyNot(() => {
    if (plan.step < 3) return checkStep(plan, plan.step);
    checkLaunch(plan);
    checkPrice(launchPrice(plan));
  });

/** Goes to the next step. After the last one, puts the tour on sale. */
export function goOn(): void {
  const plan = state.tourDraft;
  if (!plan) return;
  if (needsPartner(plan) && plan.title.trim()) {
    // The player's role needs another headliner, so choose one now.
    open('tour-lineup');
    return;
  }
  if (plan.step < 3) {
    checkStep(plan, plan.step);
    changePlan({ step: plan.step === 1 ? 2 : 3 });
    return;
  }
  launchTour();
  // Going back from the new tour should lead to World, not to the finished plan.
  if (!state.tourDraft) {
    open('world');
    open('touring');
  }
}

/** Goes to the previous step. From the first one, leaves the plan as it is. */
export function stepBack(): boolean {
  const step = state.tourDraft?.step ?? 1;
  if (step === 1) return false;
  changePlan({ step: step === 3 ? 2 : 1 });
  return true;
}
