import { careerMemory } from '../../core/this-career';
import { modal } from '../../shell/overlays/modal';
import { closeBottomSheet } from '../../shell/overlays/sheet';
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
  const { value: view } = currentView;
  // The choices for a field go with its tool. A sheet over the Memberships screen is a tool itself.
  if (view !== 'premium' && CLOSED.has(view) && !isInApp()) closeBottomSheet();
  while (CLOSED.has(currentView.value) && !isInApp() && stepOut());
}
