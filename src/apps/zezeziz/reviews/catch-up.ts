import { reviewOf } from '../../../common/critics';
import { releaseWeekOf } from '../../../core/record/release';
import { state } from '../../../core/state';
import { isForCritics, reviewWork } from './review-work';

/**
 * Reviews whatever the critics have missed: works from before there were critics, and those whose reviews were dropped
 * from the list. The list stays newest first, so that the old ones are dropped again first.
 */
export function catchUp(): void {
  linkOlderReviews();
  const known = new Set(state.reviews.map(({ type, workId }) => `${type} ${workId}`));
  const missed = [...state.songs, ...state.projects].filter(
    (work) => !known.has(`${'songs' in work ? 'project' : 'song'} ${work.id}`) && isForCritics(work),
  );
  missed.sort((one, other) => releaseWeekOf(one) - releaseWeekOf(other));
  for (const work of missed) state.reviews.unshift(reviewWork(work));
  if (missed.length > 0) {
    state.reviews.sort((one, other) => (other.reviewedWeek ?? 0) - (one.reviewedWeek ?? 0));
  }
}

/** Reviews from older versions only know the title of their work. */
function linkOlderReviews(): void {
  if (!state.reviews.some(({ isPlayer, workId }) => isPlayer && workId === undefined)) return;
  for (const work of [...state.songs, ...state.projects].filter(isForCritics)) {
    const review = reviewOf(work);
    if (review?.workId === undefined && review) {
      Object.assign(review, { workId: work.id, reviewedWeek: releaseWeekOf(work) });
      review.type = 'songs' in work ? 'project' : 'song';
    }
  }
}
