/*
 * Remembers whether the Studio menu is open and registers it with liesInFront, which gets its
 * level and the function that closes it.
 */
import { careerMemory } from '../../core/this-career';
import { liesInFront } from '../../shell/overlays/front';
import { LEVEL } from '../../shell/overlays/levels';

/** Whether the menu of the Studio tab is open. */
export const studioActions = careerMemory(() => false);
liesInFront(() => (studioActions.value ? { level: LEVEL.sheet, close: closeStudioActions } : null));

export function openStudioActions(): void {
  // A second call closes the menu again.
  studioActions.set(!studioActions.value);
}

export function closeStudioActions(): void {
  studioActions.set(false);
}
