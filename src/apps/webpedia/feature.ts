/*
 * Registers the encyclopedia as an app of the phone; its pages are imported only when `load` runs,
 * while `way` is there from the start.
 */
import type { Feature } from '../../shell/features';
import { way } from './way';

export const webpedia: Feature = {
  apps: [
    {
      keys: ['Webpedia', 'Wikipedia'],
      mark: 'webpedia',
      way,
      load: async () => (await import('./webpedia-app')).WebpediaApp,
      row: {
        place: 210,
        name: 'Webpedia',
        line: 'Artist profiles and game knowledge',
        id: 'social-webpedia',
      },
    },
  ],
};
