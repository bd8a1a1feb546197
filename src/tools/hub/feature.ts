import { type NoProps, open } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import type { ToolTab } from '../../shell/tools';
import { hubTab } from './hub-tab';

declare module '../../core/page' {
  interface Views {
    /** The Memberships screen. */
    premium: NoProps;
  }
  interface Screens {
    openMembershipHub: { tab: ToolTab };
  }
}

/** The one way to every tool with which players take a hand in their own career. */
export const hub: Feature = {
  views: {
    premium: { draw: onDemand(async () => (await import('./hub-view')).HubView), full: true },
  },
  screens: {
    openMembershipHub({ tab }) {
      hubTab.set(tab);
      open('premium');
    },
  },
};
