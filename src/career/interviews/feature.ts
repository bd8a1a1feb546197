/*
 * Adds the interviews to the shell as two views and one screen that leads to the hub. The views
 * are loaded from `./screens` only when they are needed, and `./record` is imported just for what
 * it does on loading.
 */
import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { switchView } from '../../shell/router/switch-view';
import { interviewTab } from './invitations';
import './record';

/**
 * Makes the names known to the shared page types, so that they can be opened by name. None of them
 * takes any props.
 */
declare module '../../core/page' {
  interface Views {
    interviews: NoProps;
    'active-interview': NoProps;
  }
  interface Screens {
    openInterviewHub: NoProps;
  }
}

/** Interviews: invitations, appointments, and the interviews themselves. */
export const interviews: Feature = {
  views: {
    interviews: {
      draw: onDemand(async () => (await import('./screens')).InterviewHub),
      full: true,
    },
    'active-interview': {
      draw: onDemand(async () => (await import('./screens')).InterviewView),
      full: true,
      passes: true,
    },
  },
  screens: {
    openInterviewHub() {
      // Set before the switch, so the hub opens on the requests even if it was last left on
      // another tab.
      interviewTab.set('requests');
      switchView('interviews');
    },
  },
};
