import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { confirmSheet } from '../../shell/overlays/question';
import { goBack } from '../../shell/router/path';
import { switchView } from '../../shell/router/switch-view';
import { isInterviewRunning, leaveInterview } from './interview';
import { interviewTab } from './invitations';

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
      asks: () => isInterviewRunning() && askToWalkOut(),
    },
  },
  screens: {
    openInterviewHub() {
      interviewTab.set('requests');
      switchView('interviews');
    },
  },
};

function askToWalkOut(): true {
  const walkOut = () => {
    leaveInterview();
    goBack();
  };
  confirmSheet("They won't use anything you said, and they won't invite you again.", walkOut, {
    title: 'Walk out?',
    yesLabel: 'Walk out',
    noLabel: 'Stay',
  });
  return true;
}
