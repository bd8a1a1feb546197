import { forgettingPictures } from '../../core/images/forget-pictures';
import type { ChirpPost } from '../../core/record/chirp';
import { state } from '../../core/state';
import { keepPosters } from '../../music/promotion/announcement/posts';

/** Removes posts for good. Their pictures leave the phone, too, except posters that other pages still show. */
export function removePosts(isGone: (post: ChirpPost) => boolean): void {
  keepPosters(state.posts.filter(isGone));
  forgettingPictures(() => {
    state.posts = state.posts.filter((post) => !isGone(post));
  });
}
