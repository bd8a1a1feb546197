/*
 * Registers the achievements view and the screen that opens it. The view's code is imported on
 * demand.
 */
import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { switchView } from '../../shell/router/switch-view';
import { lookAtMilestones } from './milestones';

declare module '../../core/page' {
  interface Views {
    achievements: NoProps;
  }
  interface Screens {
    openAchievements: NoProps;
  }
}

/** Milestones of the career, and world records that it may break. */
export const achievements: Feature = {
  views: {
    achievements: {
      draw: onDemand(async () => (await import('./achievements-view')).AchievementsView),
      full: true,
    },
  },
  screens: {
    // Milestones are unlocked before the switch, so the view's first drawing already counts them.
    openAchievements() {
      lookAtMilestones();
      switchView('achievements');
    },
  },
};
