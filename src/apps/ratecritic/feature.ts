/*
 * Tells the shell how to list the app and how to load it.
 */
import type { Feature } from '../../shell/features';
import { newestScore } from './scores';
import { way } from './way';

export const rateCritic: Feature = {
  apps: [
    {
      keys: ['RateCritic', 'Rate Critic', 'Pitchfork'],
      mark: 'ratecritic',
      row: {
        place: 120,
        name: 'RateCritic',
        line: 'Critic Reviews',
        // With `??` a score of 0 still shows as "0"; the dashes mean that nothing is released.
        figure: () => ({ text: String(newestScore() ?? '--'), unit: 'Score' }),
      },
      way,
      load: async () => (await import('./ratecritic-app')).RateCriticApp,
    },
  ],
};
