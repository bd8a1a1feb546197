import type { ChirpPost } from '../../../core/record/chirp';
import { useGrowing } from '../../../ui/use-growing';
import { PostCard } from './post-card';

export function PostList({ posts }: { posts: readonly ChirpPost[] }) {
  const count = useGrowing(posts.length, 4);
  return posts.slice(0, count).map((post) => <PostCard key={post.id} post={post} />);
}
