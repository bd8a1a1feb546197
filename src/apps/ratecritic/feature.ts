import { isReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import type { Feature } from '../../shell/features';
import { figureOf } from '../../shell/social/figures';
import { way } from './way';

const rated = (): number => [...state.songs, ...state.projects].filter(isReleased).length;

export const rateCritic: Feature = {
  apps: [
    {
      keys: ['RateCritic', 'Rate Critic', 'Pitchfork'],
      mark: 'ratecritic',
      row: {
        place: 120,
        name: 'RateCritic',
        line: 'Critic Reviews',
        figure: () => figureOf(rated(), 'rated'),
      },
      way,
      load: async () => (await import('./ratecritic-app')).RateCriticApp,
    },
  ],
};
