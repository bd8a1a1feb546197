import type { Feature } from '../../shell/features';
import { figureOf, presence } from '../../shell/social/figures';

export const vidTube: Feature = {
  apps: [
    {
      keys: ['VidTube', 'YouTube'],
      mark: 'vidtube',
      colour: 'var(--color-app-vidtube)',
      reach: () => presence().vidtube,
      row: {
        place: 40,
        name: 'VidTube',
        line: 'Your music videos',
        figure: () => figureOf(presence().vidtube, 'subscribers', 'yt-subs-social'),
      },
    },
  ],
};
