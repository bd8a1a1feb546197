import { keepInCareer } from '../../core/keep-in-career';

/** How hard a campaign pushes. It multiplies everything that the campaign brings. */
export const INTENSITIES = { Organic: 0.72, Major: 1.18, Dominant: 1.75 } as const;

/** Where the campaign runs. It multiplies what the campaign brings, except for hype. */
export const PLATFORMS = {
  ClipTok: 1.18,
  Playlists: 1.15,
  Radio: 1.12,
  Press: 0.94,
  'All platforms': 1.3,
} as const;

export type Intensity = keyof typeof INTENSITIES;
export type Platform = keyof typeof PLATFORMS;

/** A paid campaign for one song or album. It runs once a week until its weeks are used up. */
export interface BlueprintCampaign {
  id: string;
  /** A song or a project. */
  type: 's' | 'p';
  targetId: number;
  /** The title of the work when the campaign began. */
  title: string;
  intensity: Intensity;
  platform: Platform;
  /** In dollars. */
  weeklyBudget: number;
  weeksRemaining: number;
  createdWeek: number;
  lastRunWeek: number | null;
  totalStreams: number;
  totalDemand: number;
  /** False while it is paused, and when it is over. */
  active: boolean;
}

/** A campaign that is over can be switched on again, but has no weeks left to run. */
export const isRunning = ({ active, weeksRemaining }: BlueprintCampaign): boolean =>
  active && weeksRemaining > 0;

/** A preset for the promotion of unreleased music, which can be applied to several works. */
export interface Blueprint {
  id: string;
  name: string;
  intensity: string;
  /** In dollars of hype. */
  budget: number;
  steps: string[];
}

interface CampaignFields {
  /** Newest first. */
  mogulBlueprintCampaigns: BlueprintCampaign[];
  /** Newest first. */
  mogulBlueprints: Blueprint[];
}

declare module '../../core/record/career' {
  interface Career extends CampaignFields {}
}

keepInCareer<CampaignFields>({
  mogulBlueprintCampaigns: {
    least: {
      type: 's',
      title: '',
      intensity: 'Major',
      platform: 'All platforms',
      weeklyBudget: 0,
      weeksRemaining: 0,
      createdWeek: 0,
      lastRunWeek: null,
      totalStreams: 0,
      totalDemand: 0,
      active: false,
    },
  },
  mogulBlueprints: {
    least: { name: 'Campaign', intensity: 'Balanced', budget: 0 },
    lists: { steps: 'texts' },
  },
});
