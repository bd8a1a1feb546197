import type { ChirpPost } from '../../../core/record/chirp';
import { useGrowing } from '../pieces/use-growing';
import { PostCard } from './post-card';

export function PostList({ posts }: { posts: readonly ChirpPost[] }) {
  const count = useGrowing(posts.length);
  return posts.slice(0, count).map((post) => <PostCard key={post.id} post={post} />);
}
