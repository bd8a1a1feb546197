import type { Feature } from '../../shell/features';
import { figureOf, plays, presence } from '../../shell/social/figures';

export const tunix: Feature = {
  apps: [
    {
      keys: ['Tunix'],
      mark: 'tunix',
      colour: 'var(--color-app-tunix)',
      reach: () => presence().tunix,
      row: {
        place: 60,
        name: 'Tunix',
        line: 'Albums, start to finish',
        figure: () => figureOf(plays().tunix, 'plays', 'tunix-sales-social'),
      },
    },
  ],
};
