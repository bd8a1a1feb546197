import { keepInCareer } from '../core/keep-in-career';
import type { FanReview } from '../core/record/press';
import type { ReleaseFields } from '../core/record/release';
import { state } from '../core/state';

/** How many reviews there are with each number of stars. */
export type StarCounts = NonNullable<ReleaseFields['fanStars']>;

interface RatingFields {
  /** All reviews that fans have ever written about the player. The stored list only holds the latest. */
  fanReviewsWritten: StarCounts;
}

declare module '../core/record/career' {
  interface Career extends RatingFields {}
}

keepInCareer<RatingFields>({}, () => ({ fanReviewsWritten: { 1: 0, 2: 0, 3: 0, 4: 0, 5: 0 } }));

export const totalOf = (counts: StarCounts): number =>
  counts[1] + counts[2] + counts[3] + counts[4] + counts[5];

/** The mean number of stars, or undefined if there are no reviews. */
export function averageOf(counts: StarCounts): number | undefined {
  const stars = counts[1] + 2 * counts[2] + 3 * counts[3] + 4 * counts[4] + 5 * counts[5];
  return stars > 0 ? stars / totalOf(counts) : undefined;
}

export function starsIn(reviews: readonly { rating: number }[]): StarCounts {
  // Every song keeps such counts. As a list, with its first place unused, they are saved several times as fast as a
  // record whose fields are numbers.
  const counts: StarCounts & { 0: number } = [0, 0, 0, 0, 0, 0];
  for (const { rating } of reviews) counts[rating as keyof StarCounts] += 1;
  return counts;
}

/** The counts after further reviews. They are made anew, because the copy for going back keeps the old ones. */
export function withMore(counts: StarCounts, ratings: readonly (keyof StarCounts)[]): StarCounts {
  const more: StarCounts & { 0: number } = [0, counts[1], counts[2], counts[3], counts[4], counts[5]];
  for (const rating of ratings) more[rating] += 1;
  return more;
}

/** The stars of the whole career. Careers that are older than the count know only the reviews on their list. */
export function careerStars(): StarCounts {
  const listed = starsIn(state.fanReviews.filter(({ isPlayer }) => isPlayer));
  return totalOf(state.fanReviewsWritten) >= totalOf(listed) ? state.fanReviewsWritten : listed;
}

/**
 * The stars of one work. `listed` are the reviews of it that are still there: older careers know no others, and works that
 * were deleted don't either.
 */
export function starsOf(work: Pick<ReleaseFields, 'fanStars'> | undefined, listed: readonly FanReview[]) {
  const { fanStars } = work ?? {};
  return fanStars && totalOf(fanStars) >= listed.length ? fanStars : starsIn(listed);
}
