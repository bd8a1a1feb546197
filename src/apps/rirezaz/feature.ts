import type { Feature } from '../../shell/features';
import { figureOf, plays } from '../../shell/social/figures';

export const rirezaz: Feature = {
  apps: [
    {
      keys: ['Rirezaz', 'Kworb'],
      mark: 'rirezaz',
      row: {
        name: 'Rirezaz',
        line: 'Chart statistics',
        figure: () => figureOf(plays().everywhere, 'streams'),
      },
    },
  ],
};
