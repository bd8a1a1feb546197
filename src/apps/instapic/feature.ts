import type { Feature } from '../../shell/features';
import { figureOf, presence } from '../../shell/social/figures';

export const instapic: Feature = {
  apps: [
    {
      keys: ['Instapic'],
      mark: 'instapic',
      colour: 'var(--color-app-instapic)',
      reach: () => presence().instapic,
      row: {
        place: 10,
        name: 'Instapic',
        line: 'Photos and stories',
        figure: () => figureOf(presence().instapic, 'followers', 'insta-followers-social'),
      },
    },
  ],
};
