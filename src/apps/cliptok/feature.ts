import type { Feature } from '../../shell/features';
import { figureOf, presence } from '../../shell/social/figures';

export const clipTok: Feature = {
  apps: [
    {
      keys: ['ClipTok', 'clipTok', 'TikTok'],
      mark: 'cliptok',
      colour: 'var(--color-app-cliptok)',
      reach: () => presence().cliptok,
      row: {
        place: 30,
        name: 'ClipTok',
        line: 'Clips that travel',
        figure: () => figureOf(presence().cliptok, 'followers', 'tiktok-followers-social'),
      },
    },
  ],
};
