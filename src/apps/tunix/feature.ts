/*
 * Describes Tunix to the shell: its icon, its row among the social figures, its pages and the
 * screen that opens a song.
 */
import { state } from '../../core/state';
import type { Feature } from '../../shell/features';
import { figureOf, playsOn } from '../../shell/social/figures';
import { followFontList } from './name-style/chosen-style';
import './record';
import { openSong } from './queue';
import { way } from './way';

/**
 * Adds the screen to the shared interface for the type checker only. The function that handles it
 * is in `screens` below.
 */
declare module '../../core/page' {
  interface Screens {
    /** Plays a song of the player on Tunix, and shows it there. Does nothing if it isn't out. */
    renderTunixSong: { id: number };
  }
}

export const tunix: Feature = {
  apps: [
    {
      keys: ['Tunix'],
      mark: 'tunix',
      colour: 'var(--color-app-tunix)',
      reach: () => state.tunixListeners,
      row: {
        place: 60,
        name: 'Tunix',
        line: 'Music & Podcasts',
        figure: () => figureOf(playsOn('apple', 20), 'Plays', 'tunix-sales-social'),
      },
      way,
      begins: followFontList,
      // Imported on demand, so the app's pages needn't load with this description.
      load: async () => (await import('./tunix-app')).TunixApp,
    },
  ],
  screens: { renderTunixSong: ({ id }) => openSong(id) },
};
