import { notBuiltScreen } from '../../core/not-built';
import type { Feature } from '../../shell/features';

interface OfAlbum {
  id: number;
}

declare module '../../core/page' {
  interface Screens {
    pressVinylForProject: OfAlbum;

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
    pressVinylForProject: notBuiltScreen('Press vinyl'),
    openAlbumReportCard: notBuiltScreen('Album Report Card'),
    openAlbumSnapshot: notBuiltScreen('Album Analytics'),
  },
};
