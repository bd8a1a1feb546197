/*
 * Registers the job screen and its view, whose code is loaded on demand. Opening it picks the tab
 * before switching the view.
 */
import type { NoProps } from '../../core/page';
import { state } from '../../core/state';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { switchView } from '../../shell/router/switch-view';
import { generateWeeklyJobs, type JobTab, jobTab } from './jobs';

declare module '../../core/page' {
  interface Views {
    jobs: NoProps;
  }
  interface Screens {
    renderJobCenter: { tab?: JobTab };
  }
}

export const jobs: Feature = {
  views: { jobs: { draw: onDemand(async () => (await import('./job-centre')).JobCentre), full: true } },
  screens: {
    renderJobCenter({ tab = 'avail' }) {
      // Only an empty list is filled, so reopening the screen doesn't reroll the offers.
      if (state.availableJobs.length === 0) generateWeeklyJobs();
      jobTab.set(tab);
      switchView('jobs');
    },
  },
};
