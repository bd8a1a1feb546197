import { careerMemory } from '../../core/this-career';
import { currentView, isInApp, stepOut } from '../../shell/router/path';
import type { ToolTab } from '../../shell/tools';

/** The open tab of the Memberships screen. Tools that were opened there lead back to it. */
export const hubTab = careerMemory<ToolTab>(() => 'premium');

/** Players who come back from another app find the game itself, not its tools. */
export function closeMembershipHub(): void {
  if (currentView.value === 'premium' && !isInApp()) stepOut();
}
