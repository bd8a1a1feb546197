import { formatMoney } from '../../core/format';
import type { Feature } from '../../shell/features';
import { tixdalEarnings } from './royalties';

export const tixdal: Feature = {
  apps: [
    {
      keys: ['Tixdal', 'Tidal'],
      mark: 'tixdal',
      row: {
        place: 90,
        name: 'Tixdal',
        line: 'For close listeners',
        figure: () => ({
          text: formatMoney(tixdalEarnings()),
          unit: 'earned',
          id: 'tidal-earn-social',
        }),
      },
    },
  ],
};
