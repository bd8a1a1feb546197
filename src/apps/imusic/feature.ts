import { formatNumber } from '../../core/format';
import { state } from '../../core/state';
import type { Feature } from '../../shell/features';

export const iMusic: Feature = {
  apps: [
    {
      keys: ['iTunesStore', 'Imusic'],
      mark: 'imusic',
      row: {
        place: 70,
        name: 'iMusic',
        line: 'Songs to own',
        figure: () => ({
          text: `$${formatNumber(Math.floor(state.itunesRevenue))}`,
          unit: 'sold',
          id: 'itunes-sales-social',
        }),
      },
    },
  ],
};
