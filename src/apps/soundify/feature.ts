import { fetched } from '../../core/this-career';
import type { Feature } from '../../shell/features';
import { openApp } from '../../shell/phone/open-app';
import { figureOf } from '../../shell/social/figures';
import { prepareMyPage } from './artist/my-page';
import type { EditorsVerdict } from './editorial/pitch';
import { listeners } from './listeners';
import { visit, way } from './way';

declare module '../../core/page' {
  interface Screens {
    /** Opens an artist's page from other parts of the game. */
    openSoundifyArtistProfile: { name: string };
    /** What the editors of a playlist say about a song. */
    editorsVerdict: EditorsVerdict;
  }
}

export const soundify: Feature = {
  apps: [
    {
      keys: ['Soundify'],
      mark: 'soundify',
      colour: 'var(--color-app-soundify)',
      reach: listeners,
      row: {
        place: 50,
        name: 'Soundify',
        line: 'Music Streaming',
        figure: () => figureOf(listeners(), 'Monthly Listeners', 'soundify-listeners-social'),
      },
      way,
      begins: prepareMyPage,
      load: async () => (await import('./soundify-app')).SoundifyApp,
    },
  ],
  screens: {
    openSoundifyArtistProfile({ name }) {
      void openApp('Soundify', { line: 'Loading Soundify...', stays: 1_000 });
      visit('artist', { name });
    },
    editorsVerdict: async (verdict) => (await fetched(import('./editorial/verdict'))).showVerdict(verdict),
  },
};
