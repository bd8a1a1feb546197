import { DashboardView } from '../career/dashboard/dashboard-view';
import { AlertsView } from '../shell/alerts/alerts-view';
import type { ViewTable } from '../shell/router/view-stage';
import { SettingsView } from '../shell/settings/settings-view';
import { SocialView } from '../shell/social/social-view';
import { onDemand } from './on-demand';

/** Who draws which main view. A view that is not here shows that it is under construction. */
export const views: ViewTable = {
  create: {
    draw: onDemand(async () => (await import('../boot/new-career/create-view')).CreateView),
    full: true,
  },
  dashboard: { draw: DashboardView, keep: true },
  social: { draw: SocialView },
  options: { draw: SettingsView },
  alerts: { draw: AlertsView, full: true },
  'save-slots': {
    draw: onDemand(async () => (await import('../boot/slots/save-slots-view')).SaveSlotsView),
    full: true,
  },
};
