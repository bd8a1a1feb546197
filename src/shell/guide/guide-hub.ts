import { careerMemory } from '../../core/this-career';
import { liesInFront } from '../overlays/front';
import { LEVEL } from '../overlays/levels';

/** True while the player is asked how they want to learn the game. */
export const guideHub = careerMemory(() => false);
liesInFront(() => (guideHub.value ? { level: LEVEL.sheet, close: closeGuideHub } : null));

export const openGuideHub = (): void => guideHub.set(true);
export const closeGuideHub = (): void => guideHub.set(false);
