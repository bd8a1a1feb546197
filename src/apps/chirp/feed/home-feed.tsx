import { useEffect, useState } from 'preact/hooks';
import { nextFrame } from '../../../platform/frames';
import { Notice } from '../pieces/notice';
import { PillButton } from '../pieces/pill-button';
import { setXTab, type XTab, xState } from '../x-state';
import { chirpFeed } from './choose-posts';
import { PostCard } from './post-card';

/** Android's web view draws long lists slowly. */
const mostCards = (): number => (document.body.classList.contains('android-perf') ? 24 : 48);

export function HomeFeed() {
  const { tab } = xState.value;
  return <Feed key={tab} tab={tab} />;
}

function Feed({ tab }: { tab: XTab }) {
  const posts = chirpFeed(tab, mostCards());
  const count = useGrowing(posts.length);
  if (posts.length === 0 && tab === 'following') return <NobodyYet />;
  return posts.slice(0, count).map((post) => <PostCard key={post.id} post={post} />);
}

const STEP = 8;

/** What fills the screen comes first, the rest in the moments after. */
function useGrowing(most: number): number {
  const [count, setCount] = useState(STEP);
  useEffect(() => (count < most ? nextFrame(() => setCount(count + STEP)) : undefined), [count, most]);
  return count;
}

const NobodyYet = () => (
  <Notice title="Nobody here yet" line="Follow some artists to fill your feed.">
    <PillButton onClick={() => setXTab('foryou')}>Explore For You</PillButton>
  </Notice>
);
