import type { Feature } from '../../shell/features';
import { figureOf, plays } from '../../shell/social/figures';
import { goTo, way } from './way';

export const rirezaz: Feature = {
  apps: [
    {
      keys: ['Rirezaz', 'Kworb'],
      mark: 'rirezaz',
      colour: '#b9ffea',
      row: {
        place: 160,
        name: 'Rirezaz',
        line: 'Chart statistics',
        figure: () => figureOf(plays().everywhere, 'streams'),
      },
      way,
      async load() {
        goTo('artists');
        return (await import('./rirezaz-app')).RirezazApp;
      },
    },
  ],
};
