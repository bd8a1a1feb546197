import { within } from '../../core/numbers';
import { open } from '../../core/page';
import { whyNot } from '../../core/refusal';
import type { Unfinished } from '../../core/unfinished';
import { begin } from './begin';

interface Stepped {
  /** Where the player is, from 1. */
  step: number;
}

interface Way<Work, Made> {
  /** The steps by name. */
  steps: readonly string[];
  /** Refuses whoever lacks something for the next step; on the last one, for the whole of it. */
  check: (work: Work, step: number) => void;
  /** Pays for it and makes it. Null while the player has to say something else first. */
  make: (work: Work) => Made | null;
  show: () => void;
  /** Leaves the screen that `show` has opened, and shows what was made, if anything was. */
  leave: (made: Made | null) => void;
  /** What waits when another one is begun, and that it would be lost. */
  found: (work: Work) => string;
  /** "Do you want to save this session as a draft?" */
  unsaved: string;
}

/**
 * The way through something that is made in steps: on, back and out again. What the player would miss is never lost
 * without a question. A screen hands `at(work)` to its `Wizard`, and its view has `back: stepBack`.
 */
export function inSteps<Work extends Stepped, Made>(draft: Unfinished<Work>, way: Way<Work, Made>) {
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

  /** One step back, and out from the first. */
  function stepBack(): boolean {
    const work = draft.value;
    if (!work) return false;
    if (stepOf(work) > 1) goTo(stepOf(work) - 1);
    else askToLeave();
    return true;
  }

  function askToLeave(): void {
    const save = () => leave(null);
    const discard = () => {
      draft.set(null);
      leave(null);
    };
    if (draft.kept) open('unsavedSession', { text: way.unsaved, save, discard });
    else discard();
  }

  /** What a `Wizard` has to know. */
  const at = (work: Work) => {
    const step = stepOf(work);
    return {
      step,
      isLast: step === steps.length,
      obstacle: whyNot(() => check(work, step)),
      onNext: goOn,
      onBack: stepBack,
      onClose: askToLeave,
    };
  };

  return {
    begin: (fresh: Work) => begin(draft, { fresh: () => fresh, show, found: way.found }),
    goOn,
    stepBack,
    askToLeave,
    at,
  };
}
