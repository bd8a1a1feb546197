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
    /** The player has confirmed the price of the film. */
    confirmAlbumMovie: OfAlbum;
  }
}

/** Promotion on the page of an album that needs only one tap. */
export const albumRollout: Feature = {
  screens: {
    albumTeaseTracklist: ({ id }) => albumTeaseTracklist(id),
    albumPressRun: ({ id }) => albumPressRun(id),
    albumPresavesCampaign: ({ id }) => albumPresavesCampaign(id),
    confirmAlbumMovie: ({ id }) => confirmAlbumMovie(id),
  },
};
