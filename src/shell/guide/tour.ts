import { live } from '../../core/live';
import { showToast } from '../../core/page';
import { careerMemory, later } from '../../core/this-career';
import { liesInFront } from '../overlays/front';
import { LEVEL } from '../overlays/levels';
import { switchView } from '../router/switch-view';
import { cvtTourSteps } from './tour-steps.data';

/** The time that a view needs before its elements have their place. */
const LAYOUT_MS = 320;
const TOAST_MS = 400;

/** The tour while it is running. The card appears once the view is there. */
export const cvtTour = careerMemory<{ step: number; hasCard: boolean } | null>(() => null);
liesInFront(() => cvtTour.value && { level: LEVEL.tour, close: cvtTourEnd });

let callOffCard = () => {};

export const startGuideTour = (): void => show(0);

/** Moves by one step; -1 goes back. After the last step, the tour ends. */
export function cvtTourStep(direction: 1 | -1): void {
  if (cvtTour.value) show(Math.max(0, cvtTour.value.step + direction));
}

function show(step: number): void {
  callOffCard();
  const next = cvtTourSteps[step];
  if (!next) {
    cvtTourEnd();
    return;
  }
  cvtTour.set({ step, hasCard: false });
  switchView(next.view);
  callOffCard = later(LAYOUT_MS, () => cvtTour.set({ step, hasCard: true }));
}

export function cvtTourEnd(): void {
  if (!cvtTour.value) return;
  callOffCard();
  cvtTour.set(null);
  switchView('dashboard');
  repaint();
  later(TOAST_MS, () => showToast('Tour Complete', 'You are ready to build your music career.', 'success'));
}

const REPAINT_MS = 250;

/**
 * Some Android phones still show traces of a dimmed layer after it is gone. Filling the screen with one colour for a
 * moment removes them.
 */
export const isRepainting = live(false);

function repaint(): void {
  isRepainting.set(true);
  setTimeout(() => isRepainting.set(false), REPAINT_MS);
}
