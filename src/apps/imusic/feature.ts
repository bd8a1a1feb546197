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
          text: `$${Math.floor(state.itunesRevenue).toLocaleString()}`,
          unit: 'sold',
          id: 'itunes-sales-social',
        }),
      },
    },
  ],
};
