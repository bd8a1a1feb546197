import { reviewOf } from '../../../common/critics';
import { releaseWeekOf } from '../../../core/record/release';
import { state } from '../../../core/state';
import { isForCritics, reviewWork } from './review-work';
import { writeMissingWords } from './words/write';

/**
 * Reviews whatever the critics have missed: works from before there were critics, and those whose reviews were dropped
 * from the list. The list stays newest first, so that the old ones are dropped again first.
 */
export function catchUp(): void {
  const works = [...state.songs, ...state.projects].filter(isForCritics);
  const missed = works.filter((work) => {
    const review = reviewOf(work);
    if (review) review.workId ??= work.id;
    return !review;
  });
  missed.sort((one, other) => releaseWeekOf(one) - releaseWeekOf(other));
  for (const work of missed) state.reviews.unshift(reviewWork(work));
  if (missed.length > 0) {
    state.reviews.sort((one, other) => (other.reviewedWeek ?? 0) - (one.reviewedWeek ?? 0));
  }
  writeMissingWords();
}
