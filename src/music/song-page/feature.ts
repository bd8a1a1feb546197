/*
 * Registers the page of a song as a view, and the screen that opens it by id. Opening looks up the
 * song, settles where the way back leads and then switches the view, whose code is loaded on
 * demand.
 */
import { live } from '../../core/live';
import { open, showToast } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { switchView } from '../../shell/router/switch-view';
import { songWith } from '../catalog/find';
import { returnsToReleased } from '../catalog/lists/released';

declare module '../../core/page' {
  interface Views {
    'track-detail': { id: number };
  }
  interface Screens {
    showSongDetails: { id: number };
  }
}

/** The way back leads to the released music. */
const leadsToReleased = live(false);

/** The page of a song. */
export const songPages: Feature = {
  views: {
    'track-detail': {
      draw: onDemand(async () => (await import('./song-page')).SongPage),
      full: true,
      back() {
        open(leadsToReleased.value ? 'showReleasedScreen' : 'songs');
        return true;
      },
    },
  },
  screens: {
    showSongDetails({ id }) {
      const song = songWith(id);
      if (!song) {
        showToast('Error', 'Song not found.', 'error');
        return;
      }
      // The request is taken over and cleared at once, so it counts for this visit only. A song
      // that isn't found leaves it untouched.
      leadsToReleased.set(returnsToReleased.value);
      returnsToReleased.set(false);
      switchView('track-detail', { id: song.id });
    },
  },
};
