/*
 * Adds four views without props to the view types and says how each is drawn. World and alerts are
 * imported only on demand, while social and options come with this module.
 */
import type { NoProps } from '../core/page';
import type { Feature } from './features';
import { onDemand } from './on-demand';
import { leaveSettingsSection } from './settings/settings-rows';
import { SettingsView } from './settings/settings-view';
import { SocialView } from './social/social-view';

/**
 * Merges with the interface in `core/page`, whose keys are the names that `Feature.views` accepts.
 */
declare module '../core/page' {
  interface Views {
    social: NoProps;
    world: NoProps;
    options: NoProps;
    alerts: NoProps;
  }
}

export const WorldView = onDemand(async () => (await import('./world/world-view')).WorldView);

/** The frame's own screens. */
export const frame: Feature = {
  views: {
    social: { draw: SocialView },
    world: { draw: WorldView, full: true },
    options: { draw: SettingsView, back: leaveSettingsSection },
    alerts: { draw: onDemand(async () => (await import('./alerts/alerts-view')).AlertsView), full: true },
  },
};
