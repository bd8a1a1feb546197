import { notBuiltScreen } from '../../core/not-built';
import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';

interface OfAlbum {
  id: number;
}

declare module '../../core/page' {
  interface Screens {
    openProjectCreator: NoProps;
    addSongToProject: OfAlbum;
    openEditProjectUI: OfAlbum;
    confirmDeleteProject: OfAlbum;

    createDeluxeVersion: OfAlbum;
    createReissueVersion: OfAlbum;
    hostListeningParty: OfAlbum;
    _albumCreateMovie: OfAlbum;
    confirmAlbumMovie: OfAlbum & { cost: number; energy: number };
    pressVinylForProject: OfAlbum;

    openAlbumAnnouncementStudio: OfAlbum;
    albumTeaseTracklist: OfAlbum;
    albumPressRun: OfAlbum;
    albumPresavesCampaign: OfAlbum;
    openAlbumTeaserVideo: OfAlbum;

    openAlbumReportCard: OfAlbum;
    openAlbumSnapshot: OfAlbum;
  }
}

/**
 * Where the pages of albums lead and nobody has built a screen yet. Whoever builds one takes its line away and declares
 * it in the own folder.
 */
export const aheadOfAlbums: Feature = {
  screens: {
    openProjectCreator: notBuiltScreen('New Project'),
    addSongToProject: notBuiltScreen('Add songs'),
    openEditProjectUI: notBuiltScreen('Edit album info'),
    confirmDeleteProject: notBuiltScreen('Delete project'),
    createDeluxeVersion: notBuiltScreen('Create deluxe'),
    createReissueVersion: notBuiltScreen('Create reissue'),
    hostListeningParty: notBuiltScreen('Listening party'),
    _albumCreateMovie: notBuiltScreen('Album film'),
    confirmAlbumMovie: notBuiltScreen('Album film'),
    pressVinylForProject: notBuiltScreen('Press vinyl'),
    openAlbumAnnouncementStudio: notBuiltScreen('Album announcement'),
    albumTeaseTracklist: notBuiltScreen('Tease tracklist'),
    albumPressRun: notBuiltScreen('Press run'),
    albumPresavesCampaign: notBuiltScreen('Pre-save campaign'),
    openAlbumTeaserVideo: notBuiltScreen('Album teaser video'),
    openAlbumReportCard: notBuiltScreen('Album Report Card'),
    openAlbumSnapshot: notBuiltScreen('Album Analytics'),
  },
};
