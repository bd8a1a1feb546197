import { state } from '../../core/state';
import type { Feature } from '../../shell/features';
import { showApp } from '../../shell/phone/open-app';
import './reviews/stories';
import { way } from './way';

declare module '../../core/page' {
  interface Screens {
    /** Opens one review of the critics. */
    readReview: { id: number | string };
  }
}

/** What the critics gave the newest release, from 0 to 100. */
function latestScore(): number | undefined {
  const [newest] = state.reviews
    .filter(({ isPlayer }) => isPlayer)
    .sort((one, other) => (other.reviewedWeek ?? 0) - (one.reviewedWeek ?? 0));
  return newest?.score ? Math.round(newest.score * 10) : undefined;
}

export const zezEziz: Feature = {
  apps: [
    {
      keys: ['Zez Eziz', 'TheFork'],
      mark: 'zezeziz',
      row: {
        place: 110,
        name: 'Zez Eziz',
        line: 'Critic Reviews',
        figure: () => ({
          text: String(latestScore() ?? '--'),
          unit: 'latest score',
          id: 'social-review-score',
        }),
      },
      begins: async () => (await import('./reviews/catch-up')).catchUp(),
      way,
      load: async () => (await import('./zezeziz-app')).ZezEzizApp,
    },
  ],
  screens: {
    readReview: ({ id }) => showApp(way, 'review', { id }),
  },
};
