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
      load: async () => (await import('./tixdal-app')).TixdalApp,
      row: {
        place: 90,
        name: 'Tixdal',
        line: 'For close listening',
        figure: () => ({
          text: formatMoney(tixdalEarnings()),
          unit: 'earned',
          id: 'tidal-earn-social',
        }),
      },
    },
  ],
};
