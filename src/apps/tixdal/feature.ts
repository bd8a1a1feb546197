import { formatMoney } from '../../core/format';
import type { Feature } from '../../shell/features';
import { plays } from '../../shell/social/figures';

export const tixdal: Feature = {
  apps: [
    {
      keys: ['Tixdal', 'Tidal'],
      mark: 'tixdal',
      row: {
        place: 90,
        name: 'Tixdal',
        line: 'Hi-fi that pays',
        figure: () => ({
          text: formatMoney(plays().tixdalEarnings),
          unit: 'earned',
          id: 'tidal-earn-social',
        }),
      },
    },
  ],
};
