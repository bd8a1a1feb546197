/*
 * Registers the two full pages for album announcements, the studio and the result, and the screens
 * that lead to them. The code of each page is loaded only on demand. A page finds its data in
 * different ways: the studio reads the shared draft, while the result gets an id.
 */
import type { NoProps } from '../../../core/page';
import type { Feature } from '../../../shell/features';
import { onDemand } from '../../../shell/on-demand';
import { switchView } from '../../../shell/router/switch-view';
import { albumAhead } from '../../catalog/find';
import { announcementDraft, newAnnouncement } from './draft';

/**
 * Adds these names to the shared interfaces, so that their parameters are type-checked.
 */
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
      const project = albumAhead(id);
      if (!project) return;
      // The draft must be there before the switch, as the studio draws nothing without one.
      announcementDraft.set(newAnnouncement(project));
      switchView('announcement-studio');
    },
    showAlbumAnnouncement: (announcement) => switchView('announcement-result', announcement),
  },
};
