import type { Feature } from '../../shell/features';
import { figureOf, releasedWorks } from '../../shell/social/figures';

export const rateCritic: Feature = {
  apps: [
    {
      keys: ['RateCritic', 'Rate Critic', 'Pitchfork'],
      mark: 'ratecritic',
      row: {
        place: 120,
        name: 'RateCritic',
        line: 'Every work, one number',
        figure: () => figureOf(releasedWorks(), 'rated'),
      },
    },
  ],
};
