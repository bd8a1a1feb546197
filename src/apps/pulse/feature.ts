import type { Feature } from '../../shell/features';
import { figureOf, playsOn } from '../../shell/social/figures';

export const pulse: Feature = {
  apps: [
    {
      keys: ['Pulse'],
      mark: 'pulse',
      row: {
        place: 100,
        name: 'Pulse',
        line: 'Playlists to get on',
        figure: () => figureOf(playsOn('pulse', 15), 'streams'),
      },
    },
  ],
};
