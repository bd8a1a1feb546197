import { state } from '../../core/state';
import type { Feature } from '../../shell/features';

/** The latest score that a critic gave the artist's music, from 0 to 100. */
function latestScore(): number | undefined {
  const review = state.reviews.find(({ isPlayer }) => isPlayer);
  return review?.score ? Math.round(review.score * 10) : undefined;
}

export const zezEziz: Feature = {
  apps: [
    {
      keys: ['Zez Eziz', 'TheFork'],
      mark: 'zezeziz',
      row: {
        place: 110,
        name: 'Zez Eziz',
        line: 'The critics',
        figure: () => ({
          text: String(latestScore() ?? '--'),
          unit: 'latest score',
          id: 'social-review-score',
        }),
      },
    },
  ],
};
