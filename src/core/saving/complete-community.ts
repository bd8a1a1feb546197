/*
 * Rebuilds a stored community and its posts with a value of the right type in each field that is
 * named here, whatever the store held.
 */
import { isRecord } from '../../platform/store/json';
import { count } from '../numbers';
import type { CommunityPost, OwnedCommunity } from '../record/chirp';

/** The player's community as its screens need it; null where there is none. */
export function completeCommunity(stored: unknown): OwnedCommunity | null {
  if (!isRecord(stored)) return null;
  // The spread comes first, so other stored fields survive and the repaired ones win. Entries of
  // `posts` that aren't records are dropped.
  return {
    ...stored,
    name: text(stored.name),
    img: text(stored.img),
    members: count(stored.members),
    posts: Array.isArray(stored.posts) ? stored.posts.filter(isRecord).map(completeCommunityPost) : [],
    restricted: Boolean(stored.restricted),
  };
}

const completeCommunityPost = (post: Record<string, unknown>): CommunityPost => ({
  ...post,
  user: text(post.user),
  handle: text(post.handle),
  text: text(post.text),
  likes: count(post.likes),
  isAdmin: Boolean(post.isAdmin),
  pfp: text(post.pfp),
});

/**
 * Doesn't convert: a stored name of 5 is lost, not turned into "5".
 */
const text = (value: unknown): string => (typeof value === 'string' ? value : '');
