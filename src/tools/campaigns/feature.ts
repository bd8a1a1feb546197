import { open } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import './record';

declare module '../../core/page' {
  interface Views {
    /** `album` is chosen for a new campaign. */
    'blueprint-campaigns': { album?: number };
  }
}

/** Paid promotion that runs by itself, week after week. */
export const campaigns: Feature = {
  views: {
    'blueprint-campaigns': {
      draw: onDemand(async () => (await import('./campaigns-view')).CampaignsView),
      full: true,
    },
  },
  tools: [
    {
      section: 'Your music',
      place: 20,
      icon: 'bullhorn',
      name: 'Campaigns',
      line: 'Promote a song or an album every week, without lifting a finger.',
      opens: () => open('blueprint-campaigns'),
    },
  ],
};
