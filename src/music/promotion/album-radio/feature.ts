/*
 * Registers the radio page of an album and the two screens that lead to radio work. An album opens
 * as a full view that is given only its id, while a pitch for a single song opens in a modal. The
 * code of both is imported on demand, and an id that finds nothing opens nothing.
 */
import { sentence } from '../../../i18n/sentence';
import type { Feature } from '../../../shell/features';
import { onDemand } from '../../../shell/on-demand';
import { showModal } from '../../../shell/overlays/modal';
import { switchView } from '../../../shell/router/switch-view';
import { whenFetched } from '../../../shell/when-fetched';
import { livingSong, projectWith } from '../../catalog/find';

/**
 * Serves for albums and songs alike, so the compiler does not notice when the id of one is passed
 * for the other.
 */
interface OfWork {
  id: number;
}

declare module '../../../core/page' {
  interface Views {
    'album-radio': OfWork;
  }
  interface Screens {
    cvtOpenAlbumRadio: OfWork;
    /** The id of a song. */
    cvtOpenTrackRadioPitch: OfWork;
  }
}

/** Radio campaigns for released albums. */
export const albumRadio: Feature = {
  views: {
    'album-radio': {
      draw: onDemand(async () => (await import('./album-radio-view')).AlbumRadioView),
      full: true,
    },
  },
  screens: {
    cvtOpenAlbumRadio({ id }) {
      const album = projectWith(id);
      if (album) switchView('album-radio', { id: album.id });
    },
    cvtOpenTrackRadioPitch: whenFetched(
      () => import('./station-choice'),
      ({ StationChoice }, { id }) => {
        // Looked up after the station choice has been fetched, so the modal gets the song as it is
        // then, and stays shut if `livingSong` no longer finds it.
        const song = livingSong(id);
        if (song) showModal(sentence`Pitch “${song.title}”`, StationChoice, { song });
      },
    ),
  },
};
