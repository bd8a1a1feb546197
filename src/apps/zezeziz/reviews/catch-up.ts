import { isAlbumReview, reviewOf } from '../../../common/critics';
import { isReleased } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { reviewWork } from './review-work';

/** Reviews every release that has no review yet. The site does so whenever it is opened. */
export function catchUp(): void {
  const ofPlayer = state.reviews.filter(({ isPlayer }) => isPlayer);
  const known = new Set(ofPlayer.map((review) => `${isAlbumReview(review)} ${review.workId}`));
  // Those that the critics picked in a week only know the title of their song.
  const hasUnlinked = ofPlayer.some(({ workId }) => workId === undefined);
  for (const work of [...state.projects, ...state.songs].filter(isReleased)) {
    if (known.has(`${'songs' in work} ${work.id}`)) continue;
    const review = hasUnlinked ? reviewOf(work) : undefined;
    if (review) review.workId = work.id;
    else state.reviews.unshift(reviewWork(work));
  }
}
