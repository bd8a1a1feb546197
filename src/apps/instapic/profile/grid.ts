import type { InstapicPost } from '../../../core/record/social';
import { shownPosts } from '../post-facts';

const MOST = 18;

/** What the profile shows: what the player has pinned, then the newest. Of two pinned ones the older comes first. */
export function gridPosts(): InstapicPost[] {
  const posts = shownPosts();
  const pinned = posts.filter(({ igPinned }) => igPinned).reverse();
  return [...pinned, ...posts.filter(({ igPinned }) => !igPinned)].slice(0, MOST);
}
