/*
 * Registers the campaigns screen and the tool that opens it, with a line about how many campaigns
 * are running. The view is imported inside `onDemand`, so its code is no static dependency of this
 * module.
 */
import { type NoProps, open } from '../../core/page';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { isRunning } from './record';

/**
 * This merges into the page module's own `Views`, which makes the name known to the type checker
 * wherever views are listed or opened.
 */
declare module '../../core/page' {
  interface Views {
    'blueprint-campaigns': NoProps;
  }
}

/**
 * It is handed over as a function, so the count is taken anew at each call. An active campaign
 * with 0 weeks left doesn't count.
 */
function howMany(): string {
  const running = state.mogulBlueprintCampaigns.filter(isRunning).length;
  if (running === 0) return 'Promote your music, week after week.';
  return running === 1 ? '1 campaign is running.' : sentence`${running} campaigns are running.`;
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
      line: howMany,
      opens: () => open('blueprint-campaigns'),
    },
  ],
};
