import type { Views } from '../../core/page';
import { careerMemory } from '../../core/this-career';
import { switchView } from '../../shell/router/switch-view';

/** The view that the awards lead back to. Only some ways in change it. */
export const lastCertOrigin = careerMemory<Extract<keyof Views, 'discography' | 'world'>>(
  () => 'discography',
);

export const isMenuOpen = careerMemory(() => false);

/** Closes the menu, or leaves the awards. */
export function leaveAwards(): boolean {
  if (isMenuOpen.value) isMenuOpen.set(false);
  else switchView(lastCertOrigin.value);
  return true;
}
