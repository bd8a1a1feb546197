import { state } from '../../core/state';
import type { Feature } from '../../shell/features';

/** The average rating by fans, from 1 to 5 stars. */
function stars(): number | undefined {
  const ratings = state.fanReviews.filter(({ isPlayer }) => isPlayer).map(({ rating }) => rating);
  return ratings.length > 0 ? ratings.reduce((sum, rating) => sum + rating, 0) / ratings.length : undefined;
}

export const vodUvozir: Feature = {
  apps: [
    {
      keys: ['VodUvozir'],
      mark: 'voduvozir',
      row: {
        place: 130,
        name: 'VodUvozir',
        line: 'Reviews by fans',
        figure: () => ({ text: stars()?.toFixed(1) ?? '--', unit: 'of 5 stars' }),
      },
    },
  ],
};
