import type { NoProps } from '../../../core/page';
import { canComeOut } from '../../../core/record/is-it-out';
import type { Feature } from '../../../shell/features';
import { onDemand } from '../../../shell/on-demand';
import { switchView } from '../../../shell/router/switch-view';
import { projectWith } from '../../catalog/find';
import { prepareAnnouncement } from './prepare';

declare module '../../../core/page' {
  interface Views {
    'announcement-studio': NoProps;
    'announcement-result': { id: string };
  }
  interface Screens {
    /** The id of an unreleased album. */
    openAlbumAnnouncementStudio: { id: number };
    /** The id of an announcement that has just been posted. */
    showAlbumAnnouncement: { id: string };
  }
}

/** Announcements of albums, with a poster. */
export const albumAnnouncements: Feature = {
  views: {
    'announcement-studio': {
      draw: onDemand(async () => (await import('./studio-view')).AnnouncementStudio),
      full: true,
    },
    'announcement-result': {
      draw: onDemand(async () => (await import('./result-view')).AnnouncementResult),
      full: true,
      passes: true,
    },
  },
  screens: {
    openAlbumAnnouncementStudio({ id }) {
      const project = projectWith(id);
      if (project && canComeOut(project)) prepareAnnouncement(project);
    },
    showAlbumAnnouncement: (announcement) => switchView('announcement-result', announcement),
  },
};
