import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { Feature } from '../../shell/features';
import { figureOf, playsOn } from '../../shell/social/figures';
import { tunixChart } from '../../world/charts/tunix-charts';
import { followFontList } from './name-style/chosen-style';
import './record';
import { openSong } from './queue';
import { way } from './way';

declare module '../../core/page' {
  interface Screens {
    /** Plays a song of the player on Tunix, and shows it there. Does nothing if it isn't out. */
    renderTunixSong: { id: number };
  }
}

/** The best place of the player on the worldwide chart. */
function standing(): string {
  const best = tunixChart().find(({ isPlayer }) => isPlayer);
  return best ? sentence`#${best.rank} worldwide` : '';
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
        line: 'Albums, start to finish',
        figure: () => figureOf(playsOn('apple', 20), 'plays', 'tunix-sales-social'),
      },
      says: standing,
      way,
      begins: followFontList,
      load: async () => (await import('./tunix-app')).TunixApp,
    },
  ],
  screens: { renderTunixSong: ({ id }) => openSong(id) },
};
