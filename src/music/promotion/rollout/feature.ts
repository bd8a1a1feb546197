import type { Feature } from '../../../shell/features';
import { confirmAlbumMovie } from './album-film';
import { albumPresavesCampaign, albumPressRun, albumTeaseTracklist } from './before-release';

interface OfAlbum {
  id: number;
}

declare module '../../../core/page' {
  interface Screens {
    albumTeaseTracklist: OfAlbum;
    albumPressRun: OfAlbum;
    albumPresavesCampaign: OfAlbum;
    /** The player has seen what the film costs and wants it. */
    confirmAlbumMovie: OfAlbum;
  }
}

/** Steps towards an album that are taken with one tap on its page. */
export const albumRollout: Feature = {
  screens: {
    albumTeaseTracklist: ({ id }) => albumTeaseTracklist(id),
    albumPressRun: ({ id }) => albumPressRun(id),
    albumPresavesCampaign: ({ id }) => albumPresavesCampaign(id),
    confirmAlbumMovie: ({ id }) => confirmAlbumMovie(id),
  },
};
