import { keepInCareer } from '../core/keep-in-career';
import { state } from '../core/state';

/** How many reviews there are with each number of stars. */
export type StarCounts = Record<1 | 2 | 3 | 4 | 5, number>;

interface RatingFields {
  /** All reviews that fans have ever written about the player. The stored list only holds the latest. */
  fanReviewsWritten: StarCounts;
}

declare module '../core/record/career' {
  interface Career extends RatingFields {}
}

const none = (): StarCounts => ({ 1: 0, 2: 0, 3: 0, 4: 0, 5: 0 });

keepInCareer<RatingFields>({}, () => ({ fanReviewsWritten: none() }));

export const totalOf = (counts: StarCounts): number =>
  Object.values(counts).reduce((sum, count) => sum + count, 0);

/** The mean number of stars, or undefined if there are no reviews. */
export function averageOf(counts: StarCounts): number | undefined {
  const stars = Object.entries(counts).reduce((sum, [star, count]) => sum + Number(star) * count, 0);
  return stars > 0 ? stars / totalOf(counts) : undefined;
}

export function starsIn(reviews: readonly { rating: number }[]): StarCounts {
  const counts = none();
  for (const { rating } of reviews) counts[rating as keyof StarCounts] += 1;
  return counts;
}

/** The stars of the whole career. Careers that are older than the count know only the reviews on their list. */
export function careerStars(): StarCounts {
  const listed = starsIn(state.fanReviews.filter(({ isPlayer }) => isPlayer));
  return totalOf(state.fanReviewsWritten) >= totalOf(listed) ? state.fanReviewsWritten : listed;
}
