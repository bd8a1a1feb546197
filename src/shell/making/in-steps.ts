import type { InWork } from '../../core/in-work';
import { within } from '../../core/numbers';
import { whyNot } from '../../core/refusal';

interface Stepped {
  /** The current step, from 1. */
  step: number;
}

interface Way<Work, Made> {
  /** The steps by name. */
  steps: readonly string[];
  /** Refuses if something is missing for the next step. On the last step, it checks everything. */
  check: (work: Work, step: number) => void;
  /** Pays for the work and creates it. Null if the player has to answer a question first. */
  make: (work: Work) => Made | null;
  show: () => void;
  /** Closes the screen that `show` opened. If something was made, shows that. */
  leave: (made: Made | null) => void;
}

/**
 * Controls a wizard: next, back and leave. Pass `at(work)` to the `Wizard`, and set `back: stepBack` on its view.
 */
export function inSteps<Work extends Stepped, Made>(draft: InWork<Work>, way: Way<Work, Made>) {
  const { steps, check, make, show, leave } = way;
  const stepOf = ({ step }: Work): number => within(1, Math.trunc(step), steps.length);
  const goTo = (step: number) => draft.change({ step } as Partial<Work>);

  function goOn(): void {
    const work = draft.value;
    if (!work) return;
    const step = stepOf(work);
    check(work, step);
    if (step < steps.length) {
      goTo(step + 1);
      return;
    }
    const made = make(work);
    if (made === null) return;
    draft.set(null);
    leave(made);
  }

  /** Goes one step back. On the first step, leaves the wizard. */
  function stepBack(): boolean {
    const work = draft.value;
    if (!work) return false;
    if (stepOf(work) > 1) goTo(stepOf(work) - 1);
    else leaveIt();
    return true;
  }

  function leaveIt(): void {
    draft.set(null);
    leave(null);
  }

  /** The props for a `Wizard`. */
  const at = (work: Work) => {
    const step = stepOf(work);
    return {
      step,
      isLast: step === steps.length,
      obstacle: whyNot(() => check(work, step)),
      onNext: goOn,
      onBack: stepBack,
      onClose: leaveIt,
    };
  };

  return {
    begin(fresh: Work) {
      draft.set(fresh);
      show();
    },
    goOn,
    stepBack,
    leave: leaveIt,
    at,
  };
}
