import { notBuiltScreen } from '../../core/not-built';
import type { Feature } from '../../shell/features';

interface OfAlbum {
  id: number;
}

declare module '../../core/page' {
  interface Screens {
    confirmAlbumMovie: OfAlbum & { cost: number; energy: number };
    pressVinylForProject: OfAlbum;

    albumTeaseTracklist: OfAlbum;
    albumPressRun: OfAlbum;
    albumPresavesCampaign: OfAlbum;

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
    confirmAlbumMovie: notBuiltScreen('Album film'),
    pressVinylForProject: notBuiltScreen('Press vinyl'),
    albumTeaseTracklist: notBuiltScreen('Tease tracklist'),
    albumPressRun: notBuiltScreen('Press run'),
    albumPresavesCampaign: notBuiltScreen('Pre-save campaign'),
    openAlbumReportCard: notBuiltScreen('Album Report Card'),
    openAlbumSnapshot: notBuiltScreen('Album Analytics'),
  },
};
