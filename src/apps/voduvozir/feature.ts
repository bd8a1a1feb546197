/*
 * Registers the app with its row, its pages and its code, which is imported only when `load` runs.
 * Other screens reach the reviews of one work through `readFanReviews`, which shows the app at its
 * 'work' page.
 */
import type { Feature } from '../../shell/features';
import { showApp } from '../../shell/phone/open-app';
import { way } from './way';

declare module '../../core/page' {
  interface Screens {
    /** Opens what fans wrote about a song or album. */
    readFanReviews: { id: number | string };
  }
}

export const vodUvozir: Feature = {
  apps: [
    {
      keys: ['VodUvozir'],
      mark: 'voduvozir',
      row: {
        place: 130,
        name: 'VodUvozir',
        line: 'Fan Ratings',
        figure: () => ({ text: 'Open', unit: 'Fan Ratings' }),
      },
      way,
      load: async () => (await import('./voduvozir-app')).VodUvozirApp,
    },
  ],
  screens: {
    readFanReviews: ({ id }) => showApp(way, 'work', { id }),
  },
};
