import { careerMemory } from '../../core/this-career';
import { modal } from '../../shell/overlays/modal';
import { currentView, isInApp, stepOut } from '../../shell/router/path';
import type { ViewName } from '../../shell/router/views';
import type { ToolTab } from '../../shell/tools';

/** The open tab of the Memberships screen. Tools that were opened there lead back to it. */
export const hubTab = careerMemory<ToolTab>(() => 'premium');

/** The Memberships screen and the mogul tools. */
const CLOSED: ReadonlySet<ViewName | ''> = new Set([
  'premium',
  'command-center',
  'blueprint-campaigns',
  'career-level',
  'contract-tools',
  'timeline',
]);

/**
 * Players who come back from another app find the game itself, not its tools. A card that one of the tools has opened
 * still leads back to them.
 */
export function closeMembershipHub(): void {
  if (modal.value) return;
  while (CLOSED.has(currentView.value) && !isInApp() && stepOut());
}
