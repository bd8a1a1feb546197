import { state } from '../../core/state';
import type { Feature } from '../../shell/features';
import { figureOf, percentOfFans } from '../../shell/social/figures';

const subscribers = (): number => state.ytSubscribers || percentOfFans(38);

export const vidTube: Feature = {
  apps: [
    {
      keys: ['VidTube', 'YouTube'],
      mark: 'vidtube',
      colour: 'var(--color-app-vidtube)',
      reach: subscribers,
      row: {
        place: 40,
        name: 'VidTube',
        line: 'Your music videos',
        figure: () => figureOf(subscribers(), 'subscribers', 'yt-subs-social'),
      },
    },
  ],
};
