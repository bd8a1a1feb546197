/*
 * Registers the dashboard as a view without props and adds it to the `Views` type.
 */
import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';
import { DashboardView } from './dashboard-view';

declare module '../../core/page' {
  interface Views {
    dashboard: NoProps;
  }
}

export const dashboard: Feature = {
  views: { dashboard: { draw: DashboardView, keep: true } },
};
