/*
 * Registers the command center with its view, its opening screen and its entry among the tools.
 * The view and the plan are imported only when needed, while the record module is loaded at once
 * for its side effects.
 */
import { type NoProps, open } from '../../core/page';
import { fetched } from '../../core/this-career';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { switchView } from '../../shell/router/switch-view';
import './record';

declare module '../../core/page' {
  interface Views {
    'command-center': NoProps;
  }
  interface Screens {
    openCommandCenter: NoProps;
  }
}

/** Where a whole album is planned and recorded in one go. */
export const commandCenter: Feature = {
  views: {
    'command-center': {
      draw: onDemand(async () => (await import('./center-view')).CommandCenter),
      full: true,
    },
  },
  screens: {
    async openCommandCenter() {
      // The plan begins before the switch, so that the view finds a fresh form.
      (await fetched(import('./plan'))).beginPlan();
      switchView('command-center');
    },
  },
  tools: [
    {
      section: 'Your music',
      place: 10,
      icon: 'sliders',
      name: 'Command Center',
      line: 'Plan a whole album and record it in one go.',
      opens: () => open('openCommandCenter'),
    },
  ],
};
