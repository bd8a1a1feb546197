/*
 * Describes SoundWave to the phone. The app's component is imported only when `load` runs, but
 * `./banner` at once, because its call of `keepInCareer` happens on import.
 */
import type { Feature } from '../../shell/features';
import { figureOf, playsOn } from '../../shell/social/figures';
import './banner';
import { way } from './way';

export const soundWave: Feature = {
  apps: [
    {
      keys: ['Sound wave', 'SoundCloud'],
      mark: 'soundwave',
      way,
      load: async () => (await import('./soundwave-app')).SoundWaveApp,
      row: {
        place: 80,
        name: 'SoundWave',
        line: 'Independent Streaming',
        figure: () => figureOf(playsOn('soundcloud', 10), 'Streams', 'sc-plays-social'),
      },
    },
  ],
};
