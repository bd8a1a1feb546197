import { live } from '../../../core/live';
import { toolInHand } from '../../../ui/focus';
import { type CoverDesign, draft } from './design';
import { type Chosen, chosen } from './selection';

interface Step {
  design: CoverDesign;
  chosen: Chosen | null;
  /** The name of the control that led from here to the next step. */
  leftWith?: string;
}

const MOST_STEPS = 40;

const past: Step[] = [];
const future: Step[] = [];
const steps = live(0);
const undone = live(0);

function count(): void {
  steps.set(past.length);
  undone.set(future.length);
}

const now = (): Step | null => draft.value && { design: draft.value, chosen: chosen.value };

/** Whether two values say the same. Layers are compared field by field. */
function isSame(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (!one || !other || typeof one !== 'object' || typeof other !== 'object') return false;
  return Object.keys({ ...one, ...other }).every((field) =>
    isSame((one as Record<string, unknown>)[field], (other as Record<string, unknown>)[field]),
  );
}

/** The color of the texture and the marks in the panels are no reason for a step. */
const recorded = ({ design }: Step) => ({
  ...design,
  overlayColor: undefined,
  swatch: undefined,
  bgFilter: design.bgFilter ?? '',
  overlay: design.overlay ?? null,
});

/** Remembers the cover as it is, before something changes it. */
export function recordStep(): void {
  const step = now();
  if (!step) return;
  const latest = past.at(-1);
  if (!latest || !isSame(recorded(latest), recorded(step))) past.push(step);
  past.at(-1)!.leftWith = toolInHand();
  if (past.length > MOST_STEPS) past.shift();
  future.length = 0;
  count();
}

export function forgetSteps(): void {
  past.length = future.length = 0;
  count();
}

const travel = (from: Step[], to: Step[]) => () => {
  const here = now();
  const next = here && from.pop();
  if (!next) return undefined;
  const { leftWith } = next;
  to.push({ ...here, leftWith });
  const isChange = !isSame(recorded(next), recorded(here));
  draft.set({ ...next.design, overlayColor: here.design.overlayColor });
  chosen.set(next.chosen);
  count();
  return isChange ? leftWith : undefined;
};

/** Every single change of the open cover is a step, each typed letter too. */
export const designHistory = {
  steps,
  undone,
  undo: travel(past, future),
  redo: travel(future, past),
};

/** Changes the open cover, which is a step of its own. */
export function changeDesign(fields: Partial<CoverDesign>): void {
  recordStep();
  draft.change(fields);
}
