import { state } from '../../core/state';
import type { Feature } from '../../shell/features';
import { figureOf, percentOfFans } from '../../shell/social/figures';
import './channel-record';
import { way } from './way';

/** Outside the app, fewer fans are taken for subscribers while nobody has counted them. */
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
      way,
      load: async () => (await import('./vidtube-app')).VidTubeApp,
    },
  ],
};
