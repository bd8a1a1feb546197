import type { InstapicPost } from '../../../core/record/social';
import { shownPosts } from '../post-facts';

const MOST = 18;

/** The posts on the profile: first the pinned ones, from the oldest to the newest, then the newest others. */
export function gridPosts(): InstapicPost[] {
  const posts = shownPosts();
  const pinned = posts.filter(({ igPinned }) => igPinned).reverse();
  return [...pinned, ...posts.filter(({ igPinned }) => !igPinned)].slice(0, MOST);
}
