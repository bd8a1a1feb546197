/*
 * Registers the report card as a full view, whose code is loaded on demand, and as a screen that
 * opens by the id of an album.
 */
import { projectWith } from '../../music/catalog/find';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { switchView } from '../../shell/router/switch-view';

declare module '../../core/page' {
  interface Views {
    'album-report': { id: number };
  }
  interface Screens {
    openAlbumReportCard: { id: number };
  }
}

export const albumReport: Feature = {
  views: {
    'album-report': { draw: onDemand(async () => (await import('./report-view')).ReportView), full: true },
  },
  screens: {
    // An id without an album opens nothing, and the player stays where they are.
    openAlbumReportCard({ id }) {
      const album = projectWith(id);
      if (album) switchView('album-report', { id: album.id });
    },
  },
};
