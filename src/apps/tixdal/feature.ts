/*
 * Registers the app with the shell: the keys it goes by, its `way`, a row with a live figure and a
 * loader for its pages.
 */
import { formatMoney } from '../../core/format';
import type { Feature } from '../../shell/features';
import { tixdalEarnings } from './royalties';
import { way } from './way';

export const tixdal: Feature = {
  apps: [
    {
      keys: ['Tixdal', 'Tidal'],
      mark: 'tixdal',
      way,
      // Imported on call, so that the pages don't load together with this entry.
      load: async () => (await import('./tixdal-app')).TixdalApp,
      row: {
        place: 90,
        name: 'Tixdal',
        line: 'Hi-Fi Audio',
        // A function, so each call sums the songs as they are then.
        figure: () => ({
          text: formatMoney(tixdalEarnings()),
          unit: 'Earned',
          id: 'tidal-earn-social',
        }),
      },
    },
  ],
};
