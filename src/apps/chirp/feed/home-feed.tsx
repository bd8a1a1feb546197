import css from '../app/chirp.module.css';
import { setXTab, xState } from '../x-state';
import { chirpFeed } from './choose-posts';
import { PostCard } from './post-card';

/** Android's web view draws long lists slowly. */
const mostCards = (): number => (document.body.classList.contains('android-perf') ? 24 : 48);

export function HomeFeed() {
  const { tab } = xState.value;
  const posts = chirpFeed(tab, mostCards());
  if (posts.length === 0 && tab === 'following') return <NobodyYet />;
  return posts.map((post) => <PostCard key={post.id} post={post} />);
}

const NobodyYet = () => (
  <div class={css.notice}>
    <h2>Nobody here yet</h2>
    <p>Follow some artists to fill your feed.</p>
    <button type="button" class={`${css.pill} mt-3`} onClick={() => setXTab('foryou')}>
      Explore For You
    </button>
  </div>
);
