import { careerMemory } from '../../core/this-career';
import type { ToolTab } from '../../shell/tools';

/** The open tab of the Memberships screen. Tools that were opened there lead back to it. */
export const hubTab = careerMemory<ToolTab>(() => 'premium');
