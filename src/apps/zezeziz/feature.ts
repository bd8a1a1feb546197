import type { Feature } from '../../shell/features';
import { criticScore } from '../../shell/social/figures';

export const zezEziz: Feature = {
  apps: [
    {
      keys: ['Zez Eziz', 'TheFork'],
      mark: 'zezeziz',
      row: {
        place: 110,
        name: 'Zez Eziz',
        line: 'The critics',
        figure: () => ({
          text: String(criticScore() ?? '--'),
          unit: 'latest score',
          id: 'social-review-score',
        }),
      },
    },
  ],
};
