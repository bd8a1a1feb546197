/*
 * Draws the current step of the tour draft inside the common wizard frame. The planner says which
 * step that is and supplies the moves between steps, and `PAGES` adds the words and the panel. The
 * panels get the plan from here and don't look it up.
 */
import type { FunctionComponent } from 'preact';
import { state } from '../../../core/state';
import { StepBar } from '../../../ui/step-bar';
import { Wizard } from '../../../ui/wizard';
import { STEPS, type Step, type TourDraft } from '../draft/draft';
import { openPlanMoney, PlanSums } from '../draft/plan-sums';
import { BooksStep } from './books-step';
import { planner } from './planner';
import { RouteStep } from './route-step';
import { ShowStep } from './show-step';

interface Page {
  title: string;
  /** The text of the main button. */
  next: string;
  draw: FunctionComponent<{ plan: TourDraft }>;
}

/**
 * The `Record` type demands an entry for each step, so a new step without a page won't compile.
 */
const PAGES: Record<Step, Page> = {
  show: { title: 'The show', next: 'Next: the route', draw: ShowStep },
  route: { title: 'The route', next: 'Next: review', draw: RouteStep },
  review: { title: 'Review', next: 'Put tickets on sale', draw: BooksStep },
};

/** Lets the player plan a tour, step by step. Its price is always visible. */
export function TourPlanner() {
  const plan = state.tourDraft;
  // A launch clears the draft, so this view may be drawn without one.
  if (!plan) return null;
  const at = planner.at(plan);
  // Renamed because JSX takes a lower-case name for an HTML element.
  const { title, next, draw: Panel } = PAGES[at.name];
  return (
    <Wizard
      {...at}
      title={title}
      progress={<StepBar step={at.step} of={STEPS.length} />}
      id="tour-planning"
      sums={<PlanSums plan={plan} />}
      onSums={openPlanMoney}
      obstacle={null}
      next={next}
    >
      <Panel plan={plan} />
    </Wizard>
  );
}
