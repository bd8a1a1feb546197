import { useEffect, useState } from 'preact/hooks';
import type { ChirpPost } from '../../../core/record/chirp';
import { nextFrame } from '../../../platform/frames';
import { PostCard } from './post-card';

/** Posts below each other: what fills the screen comes first, the rest in the moments after. */
export function PostList({ posts }: { posts: readonly ChirpPost[] }) {
  const count = useGrowing(posts.length);
  return posts.slice(0, count).map((post) => <PostCard key={post.id} post={post} />);
}

const STEP = 8;

function useGrowing(most: number): number {
  const [count, setCount] = useState(STEP);
  useEffect(() => (count < most ? nextFrame(() => setCount(count + STEP)) : undefined), [count, most]);
  return count;
}
