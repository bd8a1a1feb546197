import { useMemo, useState } from 'preact/hooks';
import { hasWinners } from '../../../career/awards/season-lists';
import { awardSeasonYear } from '../../../core/award-year';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { chartCover, TOTAL_CHART_IMAGES } from '../../../data/pictures';
import { PostList } from '../feed/post-list';
import { searchChirp, xState } from '../x-state';
import css from './explore.module.css';
import { talkedAbout } from './search';
import { SearchResults } from './search-results';
import { FIRST_TOPICS, generateTrendingTopics, plainTourName, showTonight, type TrendTopic } from './trends';
import { viralPosts } from './viral';

/** The topics that the world talks about this week, or what the player is looking for. */
export function ExploreView() {
  const { query } = xState.value;
  const topics = useMemo(generateTrendingTopics, []);
  return query.trim() ? <SearchResults query={query} /> : <Trends topics={topics} />;
}

const Trends = ({ topics }: { topics: readonly TrendTopic[] }) => (
  <>
    <Breaking />
    <Topics topics={topics} />
    <section aria-labelledby="chirp-viral">
      <h2 id="chirp-viral" class={css.title}>
        Going viral 🔥
      </h2>
      <PostList posts={viralPosts()} />
    </section>
  </>
);

/** What the world talks about, for a home feed that is still nearly empty. */
export const FirstTopics = () => <Topics topics={useMemo(generateTrendingTopics, [])} />;

function Topics({ topics }: { topics: readonly TrendTopic[] }) {
  const [isOpen, setOpen] = useState(false);
  const discussed = useMemo(() => talkedAbout(topics.map(({ tag }) => tag)), [topics]);
  return (
    <section aria-labelledby="chirp-trends">
      <h2 id="chirp-trends" class={css.title}>
        Trends for you
      </h2>
      <ul>
        {topics.slice(0, isOpen ? undefined : FIRST_TOPICS).map((topic, place) => (
          <Trend key={place} {...topic} hasPosts={discussed.has(topic.tag)} />
        ))}
      </ul>
      {!isOpen && topics.length > FIRST_TOPICS && (
        <button type="button" class={css.more} onClick={() => setOpen(true)}>
          Show more
        </button>
      )}
    </section>
  );
}

/** A topic leads to its posts, if there are some. */
function Trend({ tag, posts, label, hot, hasPosts }: TrendTopic & { hasPosts: boolean }) {
  const words = (
    <>
      <span class={css.label}>
        {label}
        {hot && <b>HOT</b>}
      </span>
      <span dir="auto" class={css.tag}>
        {tag}
      </span>
      <span class={css.posts}>{posts}</span>
    </>
  );
  return (
    <li>
      {hasPosts ? (
        <button type="button" class={css.trend} onClick={() => searchChirp(tag)}>
          {words}
        </button>
      ) : (
        <p class={css.trend}>{words}</p>
      )}
    </li>
  );
}

function Breaking() {
  const { badge, text, trophy, go } = breakingNews();
  return (
    <button type="button" class={`${css.breaking} ${trophy ? css.ceremony : ''}`} onClick={go}>
      <img src={trophy ?? chartCover((state.week % TOTAL_CHART_IMAGES) + 1)} alt="" />
      <b>{badge}</b>
      <span>{text}</span>
    </button>
  );
}

interface News {
  badge: string;
  text: string;
  trophy?: string;
  /** Opens what the news is about. */
  go: () => unknown;
}

function breakingNews(): News {
  const show = showTonight();
  // Once the awards have been given, nobody wonders about them.
  if (show && !hasWinners(show, awardSeasonYear())) {
    const text = `🏆 LIVE: ${show.name} — Who's taking home the big award tonight?`;
    const go = () => open('openAwardDetail', { showId: show.id });
    return { badge: 'LIVE · Award Night', text, trophy: show.img, go };
  }
  const badge = 'LIVE · Music News';
  const { active, phase, name = '' } = state.tour;
  if (active && phase !== 'selling') {
    const text = `🎤 LIVE: ${state.name}'s ${plainTourName(name)} Tour is currently on the road`;
    return { badge, text, go: () => open('touring') };
  }
  const text = 'Global Charts Updated: Who took the #1 spot this week?';
  return { badge, text, go: () => open('billboard') };
}
