import { captionOf } from '../../../common/posts';
import { typedOr } from '../../../core/blank';
import { showToast, updateUI } from '../../../core/page';
import type { InstapicPost } from '../../../core/record/social';
import { state } from '../../../core/state';
import { keepPosters } from '../../../music/promotion/announcement/posts';
import { postWith } from '../post-facts';

type Id = InstapicPost['id'];
export type Mark = 'igSaved' | 'igPinned' | 'igArchived' | 'igHideLikes';

/** Switches something on or off for a post. This only changes how Instapic shows it. */
export function toggleMark(id: Id, mark: Mark): void {
  const post = postWith(id);
  if (!post) return;
  post[mark] = !post[mark];
  updateUI();
}

/** Does the same as `toggleMark`, and tells the player that it worked. */
export function chooseMark(id: Id, mark: Mark): void {
  toggleMark(id, mark);
  if (mark !== 'igSaved') showToast('Updated', 'Post settings saved.');
  else showToast(postWith(id)?.igSaved ? 'Saved' : 'Removed', 'Post collection updated.');
}

export function changeCaption(id: Id, caption: string): void {
  const post = postWith(id);
  if (!post || caption === captionOf(post)) return;
  Object.assign(post, { caption: typedOr(caption), byGame: false });
  updateUI();
}

export function deletePost(id: Id): void {
  const post = postWith(id);
  if (!post) return;
  keepPosters([post]);
  state.instapicPosts = state.instapicPosts.filter((each) => each !== post);
  updateUI();
}
