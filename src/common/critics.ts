/*
 * Looks up the player's own review of a song or project: the first match in the list wins, and
 * undefined means there is none.
 */
import { sameId } from '../core/ids';
import type { Review } from '../core/record/press';
import type { Project } from '../core/record/project';
import type { Song } from '../core/record/song';
import { state } from '../core/state';

export const isAlbumReview = ({ type }: Pick<Review, 'type'>): boolean =>
  type === 'project' || type === 'album' || type === 'ep';

const isAlbum = (work: Song | Project): work is Project => 'songs' in work;

/** What the critics of Zez Eziz wrote about this work, if they have heard it. */
export function reviewOf(work: Song | Project, reviews = state.reviews): Review | undefined {
  // Kinds must agree first, so an album review can't match a title track. Without a workId, the
  // exact title decides.
  return reviews.find(
    (review) =>
      review.isPlayer &&
      isAlbumReview(review) === isAlbum(work) &&
      (review.workId === undefined ? review.title === work.title : sameId(review.workId, work.id)),
  );
}
