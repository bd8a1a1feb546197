import { state } from '../../core/state';
import type { Feature } from '../../shell/features';
import { figureOf, percentOfFans } from '../../shell/social/figures';

const CEILING = 500_000_000;
const followers = (): number => state.cliptokFollowers || Math.min(CEILING, percentOfFans(110));

export const clipTok: Feature = {
  apps: [
    {
      keys: ['ClipTok', 'clipTok', 'TikTok'],
      mark: 'cliptok',
      colour: 'var(--color-app-cliptok)',
      reach: followers,
      row: {
        place: 30,
        name: 'ClipTok',
        line: 'Clips that travel',
        figure: () => figureOf(followers(), 'followers', 'tiktok-followers-social'),
      },
    },
  ],
};
