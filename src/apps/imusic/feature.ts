/*
 * Registers the store with the shell: its row among the apps, its pages, and a screen that other
 * code can open by name with a song's id.
 */
import { formatNumber } from '../../core/format';
import { isReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { songWith } from '../../music/catalog/find';
import type { Feature } from '../../shell/features';
import { showApp } from '../../shell/phone/open-app';
import { way } from './way';

declare module '../../core/page' {
  interface Screens {
    /** Opens the page of one of the player's released songs in the store. */
    renderITunesSongPage: { id: number };
  }
}

export const iMusic: Feature = {
  apps: [
    {
      keys: ['iTunesStore', 'Imusic'],
      mark: 'imusic',
      colour: 'var(--color-app-imusic)',
      row: {
        place: 70,
        name: 'iMusic',
        line: 'Digital Sales',
        // A function, so the revenue is read from the state at each call. Cents are cut off, not
        // rounded: 12.9 counts as 12.
        figure: () => ({
          text: `$${formatNumber(Math.floor(state.itunesRevenue))}`,
          unit: 'Revenue',
          id: 'itunes-sales-social',
        }),
      },
      way,
      load: async () => (await import('./imusic-app')).IMusicApp,
    },
  ],
  screens: {
    // An unknown id or a song that isn't out yet opens nothing.
    renderITunesSongPage({ id }) {
      const song = songWith(id);
      if (song && isReleased(song)) showApp(way, 'song', { id: song.id });
    },
  },
};
