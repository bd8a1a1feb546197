import type { ComponentType } from 'preact';
import { state } from '../../../core/state';
import { stepOut } from '../../../shell/router/path';
import { StepBar } from '../../../ui/step-bar';
import { Wizard } from '../../../ui/wizard';
import type { TourDraft } from '../draft/draft';
import { openPlanMoney, PlanSums } from '../draft/plan-sums';
import { BooksStep } from './books-step';
import { goOn, stepBack } from './go-on';
import { RouteStep } from './route-step';
import { ShowStep } from './show-step';

interface Step {
  title: string;
  next: string;
  draw: ComponentType<{ plan: TourDraft }>;
}

const STEPS: Record<TourDraft['step'], Step> = {
  1: { title: 'The show', next: 'Next: the route', draw: ShowStep },
  2: { title: 'The route', next: 'Next: review', draw: RouteStep },
  3: { title: 'Review', next: 'Put tickets on sale', draw: BooksStep },
};

/** Lets the player plan a tour in three steps. Its price is always visible. */
export function TourPlanner() {
  const plan = state.tourDraft;
  if (!plan) return null;
  const { step } = plan;
  const { title, next, draw: Panel } = STEPS[step];
  return (
    <Wizard
      title={title}
      onClose={stepOut}
      progress={<StepBar step={step} of={3} />}
      step={step}
      id="tour-planning"
      sums={<PlanSums plan={plan} />}
      onSums={openPlanMoney}
      onBack={stepBack}
      onNext={goOn}
      obstacle={null}
      next={next}
      isLast={step === 3}
    >
      <Panel plan={plan} />
    </Wizard>
  );
}
