import type { InWork } from '../../../core/in-work';
import { type Live, live, type Watched } from '../../../core/live';
import { toolInHand } from '../../../ui/focus';

interface Rules<Work> {
  /** What the player looks at. Undo shows it again, but changing it alone is no step. */
  shown?: readonly (keyof Work)[];
  /** If one of these changes, the history starts anew. */
  newWith?: readonly (keyof Work)[];
}

export interface History {
  /** How many steps can be undone. */
  steps: Watched<number>;
  /** Returns the name of the control that the step was made with. */
  undo(): string | undefined;
  /** The next change begins a new step. Until then, all changes are one step, such as a whole drag. */
  endStep(): void;
}

const MOST_STEPS = 50;

/**
 * Remembers unfinished work before each change, so that the player can undo it. It follows the draft by itself. Show an
 * `UndoButton` for it: while that is on the screen, each touch begins a new step.
 */
export function historyOf<Work extends object>(draft: InWork<Work>, rules: Rules<Work> = {}): History {
  const { shown = [], newWith = [] } = rules;
  const past: { work: Work; madeWith?: string }[] = [];
  const steps: Live<number> = live(0);
  let latest = draft.value;
  let isStepOpen = false;
  let isTravelling = false;

  const isStep = (before: Work, after: Work): boolean =>
    (Object.keys(after) as (keyof Work)[]).some(
      (field) => before[field] !== after[field] && !shown.includes(field),
    );

  draft.subscribe(() => {
    const before = latest;
    latest = draft.value;
    if (!before || before.id !== latest?.id || newWith.some((field) => before[field] !== latest?.[field])) {
      past.length = 0;
      isStepOpen = false;
    } else if (!isTravelling && isStep(before, latest)) {
      if (!isStepOpen) past.push({ work: before, madeWith: toolInHand() });
      if (past.length > MOST_STEPS) past.shift();
      isStepOpen = true;
    }
    steps.set(past.length);
  });

  return {
    steps,
    undo() {
      const next = past.pop();
      if (!next) return undefined;
      isTravelling = true;
      draft.set(next.work);
      isTravelling = isStepOpen = false;
      return next.madeWith;
    },
    endStep() {
      isStepOpen = false;
    },
  };
}
