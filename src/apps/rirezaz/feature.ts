/*
 * Registers the app with the shell: its names, its row with the player's summed streams, its pages
 * and its loader.
 */
import { sumOf } from '../../core/numbers';
import { releasedSongs } from '../../core/released-songs';
import type { Feature } from '../../shell/features';
import { figureOf } from '../../shell/social/figures';
import { chartTab, goTo, way } from './way';

const streams = (): number => sumOf(releasedSongs(), (song) => song.streams);

export const rirezaz: Feature = {
  apps: [
    {
      keys: ['Rirezaz', 'Kworb'],
      mark: 'rirezaz',
      colour: '#b9ffea',
      row: {
        place: 190,
        name: 'Rirezaz',
        line: 'Chart statistics',
        figure: () => figureOf(streams(), 'streams'),
      },
      way,
      // Resets the section and chart tab before the import, so each load starts at the worldwide
      // artists.
      async load() {
        goTo('artists');
        chartTab.set('worldwide');
        return (await import('./rirezaz-app')).RirezazApp;
      },
    },
  ],
};
