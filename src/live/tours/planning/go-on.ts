import { checkPrice } from '../../../common/price';
import { open } from '../../../core/page';
import { whyNot } from '../../../core/refusal';
import { state } from '../../../core/state';
import { checkLaunch, checkStep, needsPartner } from '../draft/checks';
import { changePlan, type TourDraft } from '../draft/draft';
import { launchPrice, launchTour } from '../draft/launch';

/** What the next step waits for. */
export const missingFor = (plan: TourDraft): string | null =>
  whyNot(() => {
    if (plan.step < 3) return checkStep(plan, plan.step);
    checkLaunch(plan);
    checkPrice(launchPrice(plan));
  });

/** To the next step; after the last one the tour goes on sale. */
export function goOn(): void {
  const plan = state.tourDraft;
  if (!plan) return;
  if (needsPartner(plan) && plan.title.trim()) {
    // The way on leads through whoever shares the bill.
    open('tour-lineup');
    return;
  }
  if (plan.step < 3) {
    checkStep(plan, plan.step);
    changePlan({ step: plan.step === 1 ? 2 : 3 });
    return;
  }
  launchTour();
  // The way back from the tour leads to the world, not into a plan that is done.
  if (!state.tourDraft) {
    open('world');
    open('touring');
  }
}

/** The way back through the steps; from the first one the plan is left as it is. */
export function stepBack(): boolean {
  const step = state.tourDraft?.step ?? 1;
  if (step === 1) return false;
  changePlan({ step: step === 3 ? 2 : 1 });
  return true;
}
