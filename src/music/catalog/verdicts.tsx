/*
 * Looks up the critics' review and the average of the fans' stars for one work, and shows a button
 * for each that exists. The critics' button opens the review by its own id, the fans' button opens
 * their reviews by the id of the work.
 */
import { reviewOf } from '../../common/critics';
import { averageOf, starsOf } from '../../common/fan-rating';
import { sameId } from '../../core/ids';
import { open } from '../../core/page';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { Pill } from '../../ui/pill';

/** What critics and fans think of a released work. Each verdict leads to the reviews behind it. */
export function Verdicts({ work }: { work: Song | Project }) {
  const review = reviewOf(work);
  const stars = averageOf(
    starsOf(
      work,
      state.fanReviews.filter(({ songId }) => sameId(songId, work.id)),
    ),
  );
  // Without this return, a work that nobody has reviewed would still get an empty row with its
  // margin.
  if (!review && stars === undefined) return null;
  return (
    <div class="mt-2 flex flex-wrap justify-center gap-2">
      {review && (
        <Pill icon="newspaper" onClick={() => open('readReview', { id: review.id })}>
          Critics {review.score.toFixed(1)}
        </Pill>
      )}
      {stars !== undefined && (
        <Pill icon="star" onClick={() => open('readFanReviews', { id: work.id })}>
          Fans {stars.toFixed(1)}
        </Pill>
      )}
    </div>
  );
}
