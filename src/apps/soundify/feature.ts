import type { Feature } from '../../shell/features';
import { figureOf, presence } from '../../shell/social/figures';

export const soundify: Feature = {
  apps: [
    {
      keys: ['Soundify'],
      mark: 'soundify',
      colour: 'var(--color-app-soundify)',
      reach: () => presence().soundify,
      row: {
        name: 'Soundify',
        line: 'Your artist page',
        figure: () => figureOf(presence().soundify, 'monthly', 'soundify-listeners-social'),
      },
    },
  ],
};
