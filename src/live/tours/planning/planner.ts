/*
 * Joins the tour draft to the shared step-by-step logic, with its checks, its launch and what
 * follows on leaving.
 */
import { open, updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import { inSteps } from '../../../shell/making/in-steps';
import { stepOut } from '../../../shell/router/path';
import { CHECKS } from '../draft/checks';
import { changePlan, STEPS, type TourDraft } from '../draft/draft';
import { launchTour } from '../draft/launch';

const plan = {
  get value() {
    return state.tourDraft;
  },
  set(next: TourDraft | null) {
    state.tourDraft = next;
    updateUI();
  },
};

export const planner = inSteps(plan, {
  steps: STEPS,
  check: (tour, step) => CHECKS[step](tour),
  make: launchTour,
  finish() {
    // Going back from the new tour should lead to World, not to the finished plan.
    open('world');
    open('touring');
  },
  close() {
    // Without its week the draft looks outdated to `planTour`, which then starts afresh but can
    // still carry over paid rehearsals.
    changePlan({ openedWeek: undefined });
    stepOut();
  },
});
