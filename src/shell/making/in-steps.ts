import { within } from '../../core/numbers';
import { whyNot } from '../../core/refusal';
import { state } from '../../core/state';

export interface Stepped {
  /** The number of the current step, from 1. */
  step: number;
}

/** Where the work is kept until it is finished. Null if nothing is being made. */
interface Draft<Work> {
  readonly value: Work | null;
  set(next: Work | null): void;
}

interface Way<Step extends string, Work, Made> {
  /**
   * The steps by name, in their order. This list alone decides what comes next. Whatever differs from step to step is a
   * `Record` of these names, so that the compiler asks for it when a step is added.
   */
  steps: readonly Step[] | ((work: Work) => readonly Step[]);
  /** Refuses if something is missing on this step. On the last one, it can check everything. */
  check: (work: Work, step: Step) => void;
  /** Pays for the work and creates it. Null if the player has to answer a question first. */
  make: (work: Work) => Made | null;
  /** Where the career keeps the work if the game is closed meanwhile. It is empty once the work is finished. */
  keptAs?: 'songCreationDraft' | 'projectCreationDraft';
  /** Closes the wizard and shows what was made. */
  finish: (made: Made) => void;
  /** Closes the wizard without making anything: throws the work away, keeps it, or asks first. */
  close: () => void;
}

/** Controls a wizard: next, back and close. Pass `at(work)` to the `Wizard`, and set `back: stepBack` on its view. */
export function inSteps<Step extends string, Work extends Stepped, Made>(
  draft: Draft<Work>,
  way: Way<Step, Work, Made>,
) {
  const { check, make, finish, close } = way;
  const stepsOf = (work: Work) => (typeof way.steps === 'function' ? way.steps(work) : way.steps);

  function placeOf(work: Work) {
    const steps = stepsOf(work);
    const step = within(1, Math.trunc(work.step), steps.length);
    return { step, name: steps[step - 1]!, isLast: step === steps.length };
  }

  function goOn(): void {
    const work = draft.value;
    if (!work) return;
    const { step, name, isLast } = placeOf(work);
    check(work, name);
    if (!isLast) {
      draft.set({ ...work, step: step + 1 });
      return;
    }
    const made = make(work);
    if (made === null) return;
    draft.set(null);
    if (way.keptAs) delete state[way.keptAs];
    finish(made);
  }

  /** Goes one step back. On the first step, closes the wizard. */
  function stepBack(): boolean {
    const work = draft.value;
    if (!work) return false;
    const { step } = placeOf(work);
    if (step > 1) draft.set({ ...work, step: step - 1 });
    else close();
    return true;
  }

  return {
    goOn,
    stepBack,
    /** The current step, and the props for a `Wizard`. */
    at: (work: Work) => ({ ...placeOf(work), onNext: goOn, onBack: stepBack, onClose: close }),
    /** What is missing on the current step, or null. */
    obstacle: (work: Work) => whyNot(() => check(work, placeOf(work).name)),
  };
}
