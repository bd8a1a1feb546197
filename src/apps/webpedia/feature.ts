import { state } from '../../core/state';
import type { Feature } from '../../shell/features';

const FANS_FOR_AN_ARTICLE = 100_000;

export const webpedia: Feature = {
  apps: [
    {
      keys: ['Webpedia', 'Wikipedia'],
      mark: 'webpedia',
      load: async () =>
        state.fans < FANS_FOR_AN_ARTICLE ? (await import('./locked-article')).LockedArticle : null,
      row: {
        place: 200,
        name: 'Webpedia',
        line: 'Artist profiles and game knowledge',
        id: 'social-webpedia',
      },
    },
  ],
};
