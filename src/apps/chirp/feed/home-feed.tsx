/*
 * Draws the home feed for the chosen tab. The tab comes from the app's navigation state, the posts
 * are picked again at each draw, and an empty Following tab offers a way to For You.
 */
import { wantsShortLists } from '../../../shell/performance/apply-perf-mode';
import { useTopOf } from '../../../shell/phone/app-pages';
import { Notice } from '../pieces/notice';
import { PillButton } from '../pieces/pill-button';
import { setXTab, type XTab, xState } from '../way';
import { chirpFeed } from './choose-posts';
import { PostList } from './post-list';

/**
 * Read at each draw, so a change of the performance mode counts from the next one.
 */
const mostCards = (): number => (wantsShortLists() ? 24 : 48);

export function HomeFeed() {
  const { tab } = xState.value;
  useTopOf(tab);
  // The key makes each tab a component of its own, so nothing the list remembers carries over from
  // one tab to the other.
  return <Feed key={tab} tab={tab} />;
}

function Feed({ tab }: { tab: XTab }) {
  const posts = chirpFeed(tab, mostCards());
  return posts.length === 0 && tab === 'following' ? <NobodyYet /> : <PostList posts={posts} />;
}

const NobodyYet = () => (
  <Notice title="Nobody here yet" line="Follow some artists to fill your feed.">
    <PillButton onClick={() => setXTab('foryou')}>Explore For You</PillButton>
  </Notice>
);
