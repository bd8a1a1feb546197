/*
 * Draws posts as cards in a growing list, keyed by id so that a card keeps its state when posts
 * move.
 */
import type { ChirpPost } from '../../../core/record/chirp';
import { Growing } from '../../../ui/growing';
import { PostCard } from './post-card';

export const PostList = ({ posts }: { posts: readonly ChirpPost[] }) => (
  <Growing onePhone={3}>
    {posts.map((post) => (
      <PostCard key={post.id} post={post} />
    ))}
  </Growing>
);
