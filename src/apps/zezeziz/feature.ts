/*
 * Registers the review app with the shell: its row, its screen and its code, which loads on
 * demand. When the app begins, catchUp runs from a separately loaded module. The bare import of
 * stories is needed for its registration of the saved stories.
 */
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
function latestScore(): string {
  const score = state.reviews.find(({ isPlayer }) => isPlayer)?.score;
  // A score of 8.5 reads "85". A missing score and a score of 0 both give "--".
  return score ? String(Math.round(score * 10)) : '--';
}

const reviewWork = () => import('./reviews/review-work');

export const zezEziz: Feature = {
  apps: [
    {
      keys: ['Zez Eziz', 'TheFork'],
      mark: 'zezeziz',
      row: {
        place: 110,
        name: 'Zez Eziz',
        line: 'Critic Reviews',
        figure: () => ({ text: latestScore(), unit: 'Score', id: 'social-review-score' }),
      },
      begins: async () => (await reviewWork()).catchUp(),
      way,
      load: async () => (await import('./zezeziz-app')).ZezEzizApp,
    },
  ],
  screens: {
    readReview: ({ id }) => showApp(way, 'review', { id }),
  },
};
