import { state } from '../../core/state';
import type { Feature } from '../../shell/features';
import { figureOf, percentOfFans } from '../../shell/social/figures';

const followers = (): number => state.instapicFollowers || percentOfFans(80);

export const instapic: Feature = {
  apps: [
    {
      keys: ['Instapic'],
      mark: 'instapic',
      colour: 'var(--color-app-instapic)',
      reach: followers,
      row: {
        place: 10,
        name: 'Instapic',
        line: 'Photos and stories',
        figure: () => figureOf(followers(), 'followers', 'insta-followers-social'),
      },
    },
  ],
};
