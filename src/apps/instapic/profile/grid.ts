import type { InstapicPost } from '../../../core/record/social';
import { shownPosts } from '../post-facts';

const MOST = 18;

/** The newest posts. Among them, the pinned ones come first, from the oldest to the newest. */
export function gridPosts(): InstapicPost[] {
  const posts = shownPosts().slice(0, MOST);
  const pinned = posts.filter(({ igPinned }) => igPinned).reverse();
  return [...pinned, ...posts.filter(({ igPinned }) => !igPinned)];
}
